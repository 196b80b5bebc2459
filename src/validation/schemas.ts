import { yupResolver } from '@hookform/resolvers/yup'
import {
  boolean,
  object,
  string,
  type AnyObject,
  type MakePartial,
  type ObjectShape,
  type TypeFromShape,
} from 'yup'

import { i18n } from '@/i18n/i18n'

import { REGEX_MOBILE_NUMBER_VALIDATION } from './patterns'
import { firstNameValidation, lastNameValidation, postcodeValidation } from './rules'
import { isEmail, isNotEmpty, matches, textRule } from './text-rule'

const say = i18n.later('Validation')

const validEmail = say('validEmail')
const enterValidOrderId = say('enterValidOrderId')
const enterFirstLine = say('pleaseEnterFirstLineOfAddress')
const enterTown = say('pleaseEnterATownCity')

export const createPersonalDetailsSchema = {
  firstName: firstNameValidation,
  lastName: lastNameValidation,
  mobileNumber: textRule(say('enterMobileNumber'), [
    matches(REGEX_MOBILE_NUMBER_VALIDATION),
    say('enterValidMobileNumber'),
  ]).trim(),
  emailAddress: string()
    .trim()
    .test('email', validEmail, (value) => value === undefined || isEmail(value)),
}

export const createOrderFinderSchema = {
  emailAddress: textRule(validEmail, [isEmail, validEmail]).trim(),
  orderId: textRule(enterValidOrderId, [matches(/^\d{9}$/), enterValidOrderId]).trim(),
}

export const addressSchema = {
  checkbox: boolean().default(false),
  line1: textRule(enterFirstLine, [isNotEmpty, enterFirstLine]).trim(),
  line2: string().trim(),
  city: textRule(enterTown, [isNotEmpty, enterTown]).trim(),
  postcode: postcodeValidation,
}

export const deliveryDetailsSchema = { ...addressSchema, ...createPersonalDetailsSchema }

/** The values of a form with these field rules. */
export type FormValues<Rules extends ObjectShape> = MakePartial<TypeFromShape<Rules, AnyObject>>

/** Checks a form against a record of field rules. Values of other fields are left out of what is submitted. */
export const formResolver = <Rules extends ObjectShape>(rules: Rules) =>
  yupResolver(object(rules), { stripUnknown: true })

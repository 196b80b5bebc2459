import { boolean, mixed, object, string, type ObjectShape } from 'yup'

import { i18n } from '@/i18n/i18n'
import { REGEX_MICROCHIP_VALIDATION, REGEX_ONLY_NUMBERS_AND_DECIMAL } from '@/validation/patterns'
import { isAtLeast, isNotEmpty, matches, textRule, type Check, type Siblings } from '@/validation/text-rule'

import { dateOfBirthOf } from './new-pet-record'
import { birthdayOf, isOldEnoughForTreatment, isTooYoungForTreatment } from './pet-age'
import type { PetFormValues, PickedPetImage } from './pet-form-values'

/** What the form shows. It asks for nothing else, and hands back nothing else. */
export type PetFormShape = {
  isBreedInputVisible: boolean
  isAgeInYears: boolean
  /** For a cat or a dog. */
  showsWeight: boolean
  showsMicrochip: boolean
  showsRescue: boolean
  /** Asks for the last treatment, which only pets of eight weeks and more can have. */
  isHealthPlan: boolean
}

const message = i18n.later('PetProfiles')
const healthPlanMessage = i18n.later('CreateHealthPlan.PetProfile')

const name = textRule(
  message('petNameRequired'),
  [isNotEmpty, message('petNameRequired')],
  [isAtLeast(2), message('petNameMinimum')],
).trim()

const typeId = textRule(message('petTypeRequired'), [isNotEmpty, message('petTypeRequired')])

const breed = object({
  id: textRule(
    message('validPetBreedRequired'),
    [(_, { name: typed }) => Boolean(typed), message('petBreedRequired')],
    [isNotEmpty, message('validPetBreedRequired')],
  ),
  name: string(),
})

export const weightValidationRule = textRule(
  message('petWeightRequired'),
  [isNotEmpty, message('petWeightRequired')],
  [matches(REGEX_ONLY_NUMBERS_AND_DECIMAL), message('petWeightFormatError')],
  [(kilograms) => Number(kilograms) > 0, message('petWeightFormatError')],
).trim()

const microchipNumber = string()
  .trim()
  .nullable()
  .max(15, message('microchipMaxLengthError'))
  .matches(REGEX_MICROCHIP_VALIDATION, {
    message: message('microchipPrefixError'),
    excludeEmptyString: true,
  })

const ageNumber = (missing: 'yearsRequired' | 'monthsRequired', highest: number, ...more: Check[]) =>
  textRule(
    message(`ageInYearsPicker.${missing}`),
    [isNotEmpty, message(`ageInYearsPicker.${missing}`)],
    [(text) => matches(/^\d{1,2}$/)(text) && Number(text) <= highest, message('ageInYearsPicker.invalidAge')],
    ...more,
  ).trim()

const tooYoung = healthPlanMessage('petTooYoung')

const ageInYears = (isHealthPlan: boolean) =>
  object({
    years: ageNumber('yearsRequired', 99),
    months: ageNumber('monthsRequired', 11, [
      (months, { years }) =>
        !isHealthPlan || !isTooYoungForTreatment({ approximatePetAge: { years: String(years), months } }),
      tooYoung,
    ]),
  })

const birthday = (isHealthPlan: boolean) => {
  const missing = message('dateOfBirthPicker.dateOfBirthRequired')
  return textRule(
    missing,
    [isNotEmpty, missing],
    [(date) => !isHealthPlan || isOldEnoughForTreatment(date), tooYoung],
  )
}

/** The first day of a month "MM/YYYY", if it is one. */
const monthOf = (text: string) => {
  const [, month = '', year = ''] = /^(0[1-9]|1[0-2])\/(\d{4})$/.exec(text) ?? []
  return month ? new Date(Number(year), Number(month) - 1) : undefined
}

/** A treatment lies between the month of birth and today. */
const isPossibleTreatment = (treated: string, pet: PetFormValues) => {
  const month = monthOf(treated)
  if (!month || month > new Date()) return false
  const { years = '', months = '' } = pet.approximatePetAge ?? {}
  // An age that isn't one has a message of its own.
  if (pet.approximatePetAge && !/^\d+$/.test(years + months)) return true
  const born = dateOfBirthOf(pet)
  if (!born) return true
  const birth = birthdayOf(born)
  return month >= new Date(birth.getFullYear(), birth.getMonth())
}

const isDateUnknown = ({ isFirstTreatment }: Siblings) => isFirstTreatment === true
const noDate = healthPlanMessage('PetTreatment.noDateProvided')

export const treatmentFields = {
  isFirstTreatment: boolean().default(false),
  treatmentDate: textRule(
    noDate,
    [(date, pet) => isDateUnknown(pet) || date !== '', noDate],
    [
      (date, pet) => isDateUnknown(pet) || isPossibleTreatment(date, pet),
      healthPlanMessage('PetTreatment.invalidDate'),
    ],
  ),
}

export const getPetFormSchema = (shape: PetFormShape): ObjectShape => ({
  name,
  typeId,
  image: mixed<PickedPetImage>(),
  ...(shape.showsRescue && { rescue: boolean() }),
  ...(shape.showsMicrochip && { microchipNumber }),
  ...(shape.isBreedInputVisible && { breed }),
  ...(shape.isAgeInYears
    ? { approximatePetAge: ageInYears(shape.isHealthPlan) }
    : { dateOfBirth: birthday(shape.isHealthPlan) }),
  ...(shape.showsWeight && { weight: weightValidationRule }),
  ...(shape.isHealthPlan && treatmentFields),
})

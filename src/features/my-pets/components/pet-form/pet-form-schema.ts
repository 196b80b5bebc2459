import { boolean, string } from 'yup'

import { i18n } from '@/i18n/i18n'
import { isNotEmpty, matches, textRule } from '@/validation/text-rule'
import type { FormValues } from '@/validation/schemas'

const message = (key: string) => i18n.t(`PetProfiles.${key}`)
const required = (key: string) => textRule(message(key), [isNotEmpty, message(key)])
const optional = string().defined()

const age = (missing: string, highest: number) =>
  textRule(
    message(`ageInYearsPicker.${missing}`),
    [isNotEmpty, message(`ageInYearsPicker.${missing}`)],
    [(text) => matches(/^\d{1,2}$/)(text) && Number(text) <= highest, message('ageInYearsPicker.invalidAge')],
  )

export type PetFormShape = { hasBreeds: boolean; isAgeInYears: boolean }

/** Asks only for what the form shows. */
export const getPetFormSchema = ({ hasBreeds, isAgeInYears }: PetFormShape) => ({
  name: textRule(
    message('petNameRequired'),
    [(name) => name.trim() !== '', message('petNameRequired')],
    [(name) => name.trim().length >= 2, message('petNameMinimum')],
  ),
  typeId: required('petTypeRequired'),
  breedName: hasBreeds
    ? textRule(
        message('petBreedRequired'),
        [isNotEmpty, message('petBreedRequired')],
        [(_, { breedId }) => Boolean(breedId), message('validPetBreedRequired')],
      )
    : optional,
  breedId: optional,
  dateOfBirth: isAgeInYears ? optional : required('dateOfBirthPicker.dateOfBirthRequired'),
  years: isAgeInYears ? age('yearsRequired', 99) : optional,
  months: isAgeInYears ? age('monthsRequired', 11) : optional,
  rescue: boolean().defined(),
})

export type PetFormValues = FormValues<ReturnType<typeof getPetFormSchema>>

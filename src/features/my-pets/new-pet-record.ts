/*
 * Turns the form's values into the record that registers a new pet.
 */
import type { NewPet } from '@/api/contract/customers'

import { subtractYearsAndMonthsFromDate } from './pet-age'
import type { PetFormValues } from './pet-form-values'

/** The server wants a temperament, which nobody is asked for. */
const unknownTemperament = '2b964ff8-5e71-4464-82b3-6030907842z3'

/**
 * An approximate age wins whenever it is present, and is counted back from now: 2 years and 1
 * month on 15 July 2026 give 15 June 2024.
 */
export const dateOfBirthOf = ({ approximatePetAge, dateOfBirth = '' }: PetFormValues) =>
  approximatePetAge
    ? subtractYearsAndMonthsFromDate(
        Number(approximatePetAge.years),
        Number(approximatePetAge.months),
      ).toISOString()
    : dateOfBirth

/**
 * Without a breed `breedId` is absent, not empty.
 */
export const newPetRecord = (values: PetFormValues): NewPet => ({
  ...(values.breed?.id && { breedId: values.breed.id }),
  dateOfBirth: dateOfBirthOf(values),
  name: values.name ?? '',
  neutered: 'Unknown',
  sex: 'Unknown',
  temperamentId: unknownTemperament,
  typeId: values.typeId ?? '',
})

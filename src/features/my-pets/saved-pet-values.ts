import type { CustomerPet, PetType } from '@/api/contract/customers'

import type { PetFormValues } from './pet-form-values'
import { getBreedNameFromBreedId } from './pet-types'
import { kilogramsOf } from './pet-weight'

/** A saved pet as the form has it. */
export const savedPetValues = (pet: CustomerPet, petTypes?: PetType[]): PetFormValues => ({
  name: pet.name,
  typeId: pet.typeId,
  breed: {
    id: pet.breedId ?? '',
    name: getBreedNameFromBreedId(pet.typeId, pet.breedId, petTypes),
  },
  dateOfBirth: pet.dateOfBirth,
  rescue: pet.rescuedOrRehomed,
  microchipNumber: pet.microchip ?? '',
  weight: kilogramsOf(pet) ?? '',
})

import type { CustomerPet, EncodedImage, PetType } from '@/api/contract/customers'

import type { ApproximateAge } from './pet-age'
import { getBreedNameFromBreedId } from './pet-types'
import { kilogramsOf } from './pet-weight'

/** A photo that was picked and cut in the form. */
export type PickedPetImage = { path?: string; data?: string; width?: number; height?: number; mime?: string }

/** A text that names no breed has an empty id. */
export type BreedRecord = { id?: string; name?: string }

/** A stored photo, or the address of a drawing. */
export type PetImageRecord = EncodedImage

/** What the pet form starts with and hands back: only what it asked for. */
export type PetFormValues = {
  name?: string
  typeId?: string
  breed?: BreedRecord
  /** ISO 8601; absent when the age is told in years. */
  dateOfBirth?: string
  approximatePetAge?: ApproximateAge
  rescue?: boolean
  image?: PickedPetImage
  microchipNumber?: string | null
  /** Kilograms. */
  weight?: string
  isFirstTreatment?: boolean
  /** "MM/YYYY" */
  treatmentDate?: string
}

/** The fields that a saved pet fills. The others are stored elsewhere, or in another shape. */
type StoredValues = Required<
  Omit<PetFormValues, 'approximatePetAge' | 'image' | 'isFirstTreatment' | 'treatmentDate'>
>

/** A saved pet as the form has it. */
export const savedPetValues = (pet: CustomerPet, petTypes?: PetType[]): StoredValues => ({
  name: pet.name,
  typeId: pet.typeId,
  breed: {
    id: pet.breedId ?? '',
    name: getBreedNameFromBreedId(pet.typeId, pet.breedId, petTypes),
  },
  dateOfBirth: pet.dateOfBirth,
  rescue: pet.rescuedOrRehomed ?? false,
  microchipNumber: pet.microchip ?? '',
  weight: kilogramsOf(pet) ?? '',
})

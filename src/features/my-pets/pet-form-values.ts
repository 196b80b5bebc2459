import type { EncodedImage } from '@/api/contract/customers'

import type { ApproximateAge } from './pet-age'

/** A photo that was picked and cut in the form. */
export type PickedPetImage = { path?: string; data?: string; width?: number; height?: number; mime?: string }

/** One that was typed but not chosen has no id. */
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

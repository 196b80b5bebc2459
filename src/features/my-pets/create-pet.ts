import type { CustomerPet, NewPet } from '@/api/contract/customers'
import type { AppDispatch, RootState } from '@/app/store'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { petsApi } from '@/features/customer/pets-api'

import { newPetRecord } from './new-pet-record'
import type { PetFormValues } from './pet-form-values'
import { gramsOf } from './pet-weight'

const { getPets, registerPet, setPetIsRescue, updatePetWeight, uploadPetImage } = petsApi.endpoints

/** Two pets of one customer with the same name, kind and breed are taken for one. */
export const isSamePet = (pet: CustomerPet, other: NewPet) =>
  pet.name === other.name && pet.typeId === other.typeId && (pet.breedId ?? '') === (other.breedId ?? '')

/** The customer's pets as the server has them now; nothing when they can't be read. */
export const readPetsNow = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const customerId = selectCustomerId(getState())
  if (!customerId) return undefined
  const reading = getPets.initiate(customerId, { subscribe: false, forceRefetch: true })
  const { data, isSuccess } = await dispatch(reading)
  return isSuccess ? data : undefined
}

/**
 * Saves a new pet with its details. Nothing comes back when the pet itself couldn't be saved; a detail that couldn't
 * be is left out.
 */
export const createPet = (values: PetFormValues) => async (dispatch: AppDispatch) => {
  const { data: pet } = await dispatch(registerPet.initiate(newPetRecord(values), { track: false }))
  if (!pet) return undefined
  const { globalPetId } = pet
  if (!globalPetId) return { globalPetId, hasPhoto: !values.image?.path, hasWeight: false }
  if (values.rescue)
    await dispatch(setPetIsRescue.initiate({ globalPetId, rescuedOrRehomed: true }, { track: false }))
  const { path: imagePath, data: imageData } = values.image ?? {}
  const upload =
    imagePath &&
    (await dispatch(uploadPetImage.initiate({ globalPetId, imagePath, imageData }, { track: false })))
  const grams = gramsOf(values.weight)
  const weighing =
    grams > 0 && (await dispatch(updatePetWeight.initiate({ globalPetId, grams }, { track: false })))
  return { globalPetId, hasPhoto: !upload || !upload.error, hasWeight: !weighing || !weighing.error }
}

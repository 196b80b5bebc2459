import type { CustomerPet } from '@/api/contract/customers'
import { isFetchBaseQueryError } from '@/api/guards'
import type { AppDispatch } from '@/app/store'
import { petsApi } from '@/features/customer/pets-api'
import { dateOfBirthOf } from '@/features/my-pets/new-pet-record'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { isCatOrDogTypeId } from '@/features/my-pets/pet-types'
import { gramsOf } from '@/features/my-pets/pet-weight'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

const {
  deletePetImage,
  deletePetMicrochip,
  editPet,
  setPetIsRescue,
  updatePetMicrochip,
  updatePetWeight,
  uploadPetImage,
} = petsApi.endpoints
const untracked = { track: false } as const

type Result = 'saved' | 'failed' | 'planNotSuitable'

/**
 * Sends what was changed of a pet, one thing after the other. What the form didn't ask for stays as it is. The weight goes first: a pet that its plan doesn't suit
 * any more is left as it was.
 */
export const savePet =
  (pet: CustomerPet, values: PetFormValues, isPhotoRemoved: boolean) =>
  async (dispatch: AppDispatch): Promise<Result> => {
    const { globalPetId } = pet
    const results: { error?: unknown }[] = []

    const grams = gramsOf(values.weight)
    if (isCatOrDogTypeId(pet.typeId) && grams > 0 && grams !== pet.weight?.grams) {
      const weighing = await dispatch(updatePetWeight.initiate({ globalPetId, grams }, untracked))
      if (isFetchBaseQueryError(weighing.error) && weighing.error.status === 422) return 'planNotSuitable'
      results.push(weighing)
    }

    const microchip = values.microchipNumber ?? pet.microchip ?? ''
    if (microchip && microchip !== pet.microchip)
      results.push(await dispatch(updatePetMicrochip.initiate({ globalPetId, microchip }, untracked)))
    else if (pet.microchip && !microchip)
      results.push(await dispatch(deletePetMicrochip.initiate({ globalPetId }, untracked)))

    const isSameKind = values.typeId === pet.typeId
    const breedId = values.breed?.id ?? (isSameKind ? pet.breedId : undefined)
    const edited = await dispatch(
      editPet.initiate(
        {
          globalPetId,
          breedId: breedId || null,
          dateOfBirth: dateOfBirthOf(values),
          microchip: microchip || pet.microchip ? microchip : null,
          name: values.name,
          typeId: values.typeId,
        },
        untracked,
      ),
    )
    results.push(edited)

    const rescuedOrRehomed = values.rescue ?? pet.rescuedOrRehomed ?? false
    if (rescuedOrRehomed !== pet.rescuedOrRehomed)
      results.push(await dispatch(setPetIsRescue.initiate({ globalPetId, rescuedOrRehomed }, untracked)))

    const { path: imagePath, data: imageData } = values.image ?? {}
    if (!edited.error && imagePath)
      results.push(await dispatch(uploadPetImage.initiate({ globalPetId, imagePath, imageData }, untracked)))
    else if (!edited.error && isPhotoRemoved)
      results.push(await dispatch(deletePetImage.initiate(globalPetId, untracked)))

    const failed = results.filter(({ error }) => error)
    for (const { error } of failed)
      logErrorToAppInsights(new Error('Edit pet failed'), isFetchBaseQueryError(error) && error.status)
    return failed.length ? 'failed' : 'saved'
  }

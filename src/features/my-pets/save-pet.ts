import { fresh } from '@/api/api'
import type { CustomerPet, NewPet } from '@/api/contract/customers'
import { isFetchBaseQueryError, onlyNew } from '@/api/guards'
import type { AppDispatch, RootState } from '@/app/store'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { dateOfBirthOf, newPetRecord } from './new-pet-record'
import { savedPetValues, type PetFormValues } from './pet-form-values'
import { isCatOrDogTypeId } from './pet-types'
import { gramsOf } from './pet-weight'
import { petsApi } from './pets-api'

const {
  deletePetImage,
  deletePetMicrochip,
  editPet,
  getPets,
  registerPet,
  setPetIsRescue,
  updatePetMicrochip,
  updatePetWeight,
  uploadPetImage,
} = petsApi.endpoints
const untracked = { track: false } as const

/** Its status alone: a refusal may repeat what was sent. */
const logFailure = (error: unknown) =>
  logErrorToAppInsights(
    new Error('Edit pet failed or no data returned'),
    isFetchBaseQueryError(error) && error.status,
  )

/** Two pets of one customer with the same name, kind and breed are taken for one. */
export const isSamePet = (pet: CustomerPet, other: NewPet) =>
  pet.name === other.name && pet.typeId === other.typeId && (pet.breedId ?? '') === (other.breedId ?? '')

/** The customer's pets as the server has them now; nothing when they can't be read. */
export const readPetsNow = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const customerId = selectCustomerId(getState())
  if (!customerId) return undefined
  return onlyNew(await dispatch(getPets.initiate(customerId, fresh))).data
}

type Sent = PromiseLike<{ error?: unknown }> | undefined
type StoredPet = Pick<CustomerPet, 'globalPetId' | 'typeId' | 'rescuedOrRehomed' | 'microchip' | 'weight'>
type InThePetsRecord = 'name' | 'typeId' | 'breed' | 'dateOfBirth' | 'approximatePetAge'
type AboutItsPlan = 'isFirstTreatment' | 'treatmentDate'

const microchipOf = (pet: StoredPet, { microchipNumber }: PetFormValues) =>
  microchipNumber ?? pet.microchip ?? ''

/** What has requests of its own, each sent if it has changed. The compiler asks for a new field of the form here. */
const detailsOf = (pet: StoredPet, values: PetFormValues, dispatch: AppDispatch) => {
  const { globalPetId } = pet
  return {
    weight: () => {
      const grams = gramsOf(values.weight)
      return isCatOrDogTypeId(pet.typeId) && grams > 0 && grams !== pet.weight?.grams
        ? dispatch(updatePetWeight.initiate({ globalPetId, grams }, untracked))
        : undefined
    },
    microchipNumber: () => {
      const microchip = microchipOf(pet, values)
      if (microchip === (pet.microchip ?? '')) return undefined
      return microchip
        ? dispatch(updatePetMicrochip.initiate({ globalPetId, microchip }, untracked))
        : dispatch(deletePetMicrochip.initiate({ globalPetId }, untracked))
    },
    rescue: () => {
      const known = pet.rescuedOrRehomed ?? false
      const rescuedOrRehomed = values.rescue ?? known
      return rescuedOrRehomed === known
        ? undefined
        : dispatch(setPetIsRescue.initiate({ globalPetId, rescuedOrRehomed }, untracked))
    },
    image: () => {
      const { path: imagePath, data: imageData } = values.image ?? {}
      return imagePath
        ? dispatch(uploadPetImage.initiate({ globalPetId, imagePath, imageData }, untracked))
        : undefined
    },
  } satisfies Record<Exclude<keyof PetFormValues, InThePetsRecord | AboutItsPlan>, () => Sent>
}

/**
 * Saves a new pet with its details. Nothing comes back when the pet itself couldn't be saved; a detail that couldn't
 * be is left out.
 */
export const createPet = (values: PetFormValues) => async (dispatch: AppDispatch) => {
  const record = newPetRecord(values)
  const { data: pet } = await dispatch(registerPet.initiate(record, untracked))
  if (!pet) return undefined
  const { globalPetId } = pet
  if (!globalPetId) return { globalPetId, hasPhoto: !values.image?.path, hasWeight: false }
  const details = detailsOf({ ...record, globalPetId, rescuedOrRehomed: false }, values, dispatch)
  await details.rescue()
  const upload = await details.image()
  const weighing = await details.weight()
  return { globalPetId, hasPhoto: !upload?.error, hasWeight: !weighing?.error }
}

/** What was changed in the form since it was filled with the pet. Its kind and breed go together. */
const touchedOf = (opened: CustomerPet, { typeId, breed, ...values }: PetFormValues): PetFormValues => {
  const before = savedPetValues(opened)
  const isSameKind = typeId === before.typeId && (!breed || breed.id === before.breed.id)
  const changed = Object.entries(values).filter(
    ([name, value]) => value !== before[name as keyof typeof before],
  )
  return { ...Object.fromEntries(changed), ...(!isSameKind && { typeId, breed }) }
}

/**
 * Sends what was changed of a pet, one thing after the other. The rest stays as it is by now: another tab may have
 * changed it since the form was opened. The weight goes first: a pet that its plan doesn't suit any more is left as
 * it was.
 */
export const savePet =
  (opened: CustomerPet, entered: PetFormValues, isPhotoRemoved: boolean) =>
  async (dispatch: AppDispatch): Promise<'saved' | 'failed' | 'planNotSuitable'> => {
    const { globalPetId } = opened
    const pet = (await dispatch(readPetsNow()))?.find((listed) => listed.globalPetId === globalPetId)
    if (!pet) return 'failed'
    const values = touchedOf(opened, entered)
    const { typeId = pet.typeId, name = pet.name } = values
    const details = detailsOf(pet, values, dispatch)

    const weighing = await details.weight()
    if (isFetchBaseQueryError(weighing?.error) && weighing.error.status === 422) {
      logFailure(weighing.error)
      return 'planNotSuitable'
    }
    const chipping = await details.microchipNumber()

    const microchip = microchipOf(pet, values)
    const breedId = values.breed?.id ?? (typeId === pet.typeId ? pet.breedId : undefined)
    const edited = await dispatch(
      editPet.initiate(
        {
          globalPetId,
          breedId: breedId || null,
          dateOfBirth: dateOfBirthOf(values) || pet.dateOfBirth,
          microchip: microchip || pet.microchip ? microchip : null,
          name,
          typeId,
        },
        untracked,
      ),
    )
    const rescue = await details.rescue()
    const removePhoto = () =>
      isPhotoRemoved ? dispatch(deletePetImage.initiate(globalPetId, untracked)) : undefined
    const photo = edited.error ? undefined : await (details.image() ?? removePhoto())

    const errors = [weighing, chipping, edited, rescue, photo].flatMap((result) => result?.error ?? [])
    errors.forEach(logFailure)
    return errors.length ? 'failed' : 'saved'
  }

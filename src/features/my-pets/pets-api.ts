import { asks, createdId, needed, success, type Ask, type Success } from '@/api/answers'
import type { CustomerPet, EncodedImage, NewPet } from '@/api/contract/customers'
import { records } from '@/api/logger'
import { changedEntry, newEntry, noEntry, proved } from '@/api/lost-answers'
import { shownAtOnce } from '@/api/shown-at-once'
import type { RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { onceTaken } from '@/features/customer/once-taken'
import { knownCustomer, placeOf, placeOfCustomer } from '@/features/customer/place-of-customer'
import { pictureForm } from '@/platform/form-file'
import type { events } from '@/telemetry/events'

type OfPet = { globalPetId: string }
type PetChanges = Partial<Omit<CustomerPet, 'microchip'>> & { microchip?: string | null }

const changed = ['Pets', 'PetsWelcomeArea'] as const
const countChanged = [...changed, 'Customer'] as const

const pathOf = (place: string, globalPetId: string, detail?: string) =>
  `api/v1/${place}/pets/${encodeURIComponent(globalPetId)}${detail ? `/${detail}` : ''}`

/** A pet whose name is missing stays, to be given one. */
const petsIn = (body: unknown) =>
  ((body as { pets?: CustomerPet[] }).pets ?? []).map((pet) => ({ ...pet, name: pet.name ?? '' }))

const readPets = asks({
  needs: placeOfCustomer,
  request: (_: unknown, place) => `api/v1/${place}/pets`,
  status: 200,
  none: {},
  read: petsIn,
})

/** A change that the list of pets proves, and that the one held here shows at once. */
const changesPet = <Argument extends OfPet>(
  change: Ask<Argument, Success>,
  changes: (argument: Argument) => Partial<CustomerPet>,
  event?: keyof typeof events,
) => {
  const isIt = (pet: CustomerPet, { globalPetId }: Argument) => pet.globalPetId === globalPetId
  return {
    queryFn: proved(change, changedEntry(readPets, isIt, changes)),
    onQueryStarted: onceTaken<Argument>((argument, customerId, dispatch) => {
      dispatch(
        petsApi.util.updateQueryData('getPets', customerId, (pets) => {
          const pet = pets.find((held) => isIt(held, argument))
          if (pet) Object.assign(pet, changes(argument))
        }),
      )
    }, event),
  }
}

/** Pictures have a place of their own. */
const imagePathOf = ({ auth }: RootState, globalPetId: string) =>
  pathOf(auth.authResult?.accessToken ? 'customers' : 'registrations', globalPetId, 'image')

/** `null` when the pet has no photo, which is an answer; a failure leaves the photo known so far. */
const readImage = asks<string, EncodedImage | null, string>({
  needs: placeOfCustomer,
  request: (globalPetId, _area, state) => imagePathOf(state, globalPetId),
  status: 200,
  none: {},
  read: (body) => ((body as Partial<EncodedImage>).content ? (body as EncodedImage) : null),
})

/** The pets of the customer, or of the person who is signing up. */
export const petsApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    /** The customer's id isn't sent: it keeps the pets of different customers apart. */
    getPets: build.query<CustomerPet[], string>({
      extraOptions: { knowsById: true },
      queryFn: readPets,
      providesTags: ['Pets'],
      onQueryStarted: records('CUSTOMER_API_GET_PETS'),
    }),
    registerPet: build.mutation<Success & { globalPetId?: string | undefined }, NewPet>({
      extraOptions: { knowsById: true },
      queryFn: proved(
        asks({
          needs: { ...needed(placeOf, 'No global customer id was found'), isPersonal: true },
          request: (body: NewPet, place) => ({ url: `api/v1/${place}/pets`, method: 'POST', body }),
          status: 201,
          read: (_, answer) => ({ ...success(), globalPetId: createdId(answer) }),
        }),
        newEntry({
          list: readPets,
          id: 'globalPetId',
          like: ({ name, typeId, breedId }) => ({ name, typeId, breedId }),
          read: ({ globalPetId }) => ({ ...success(), globalPetId }),
        }),
      ),
      invalidatesTags: countChanged,
      onQueryStarted: records('CUSTOMER_API_REGISTER_PET', ({ name: _, ...pet }) => pet),
    }),
    editPet: build.mutation<Success, OfPet & PetChanges>({
      ...changesPet(
        asks({
          needs: knownCustomer,
          request: ({ globalPetId, ...body }: OfPet & PetChanges) => ({
            url: pathOf('customers/me', globalPetId),
            method: 'PATCH',
            body,
          }),
          status: 204,
          read: success,
        }),
        ({ globalPetId: _, microchip, ...changes }) => ({
          ...changes,
          ...(microchip !== undefined && { microchip: microchip ?? '' }),
        }),
      ),
      // Plans name their pets.
      invalidatesTags: [...changed, 'PetPlans', 'PetPlan'],
    }),
    removePet: build.mutation<Success, string>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: (globalPetId: string) => ({ url: pathOf('customers/me', globalPetId), method: 'DELETE' }),
          status: 204,
          read: success,
        }),
        noEntry(readPets, (pet, globalPetId) => pet.globalPetId === globalPetId),
      ),
      invalidatesTags: countChanged,
      onQueryStarted: records('CUSTOMER_DELETE_PET_API_QUERY_STARTED'),
    }),
    setPetIsRescue: build.mutation<Success, OfPet & { rescuedOrRehomed: boolean }>({
      extraOptions: { knowsById: true },
      ...changesPet(
        asks({
          needs: placeOfCustomer,
          request: ({ globalPetId, ...body }: OfPet & { rescuedOrRehomed: boolean }, place) => ({
            url: pathOf(place, globalPetId, 'rescued-or-rehomed'),
            method: 'PATCH',
            body,
          }),
          status: 204,
          read: success,
        }),
        ({ rescuedOrRehomed }) => ({ rescuedOrRehomed }),
      ),
      invalidatesTags: ['Pets'],
    }),
    updatePetWeight: build.mutation<Success, OfPet & { grams: number }>({
      extraOptions: { knowsById: true },
      ...changesPet(
        asks({
          needs: knownCustomer,
          request: ({ globalPetId, grams }: OfPet & { grams: number }, _customerId, { auth }) => ({
            url: pathOf(
              auth.authResult?.accessToken ? 'customers/me' : 'registrations',
              globalPetId,
              'weight',
            ),
            method: 'PATCH',
            body: { grams, ...measuredNow() },
          }),
          status: 204,
          read: success,
        }),
        ({ grams }) => ({ weight: { grams } }),
        'CUSTOMER_API_UPDATE_PET_WEIGHT',
      ),
      invalidatesTags: ['Pets'],
    }),
    updatePetMicrochip: build.mutation<Success, OfPet & { microchip: string }>({
      ...changesPet(
        asks({
          needs: knownCustomer,
          request: ({ globalPetId, microchip }: OfPet & { microchip: string }) => ({
            url: pathOf('customers/me', globalPetId, 'microchip'),
            method: 'PATCH',
            body: { microchip },
          }),
          status: 204,
          read: success,
        }),
        ({ microchip }) => ({ microchip }),
      ),
      invalidatesTags: ['Pets'],
    }),
    deletePetMicrochip: build.mutation<Success, OfPet>({
      queryFn: asks({
        request: ({ globalPetId }) => ({
          url: pathOf('customers', globalPetId, 'microchip'),
          method: 'DELETE',
        }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Pets'],
    }),
    getPetImage: build.query<EncodedImage | null, string>({
      extraOptions: { knowsById: true },
      queryFn: readImage,
      providesTags: (_result, _error, id) => [{ type: 'PetImage', id }],
      onQueryStarted: records('CUSTOMER_API_GET_PET_IMAGE', (id) => id),
    }),
    uploadPetImage: build.mutation<
      Success,
      OfPet & { imagePath: string; /** The same picture in Base64. */ imageData?: string | undefined }
    >({
      extraOptions: { knowsById: true },
      queryFn: asks({
        request: async ({ globalPetId, imagePath }, _id, state) => ({
          url: imagePathOf(state, globalPetId),
          method: 'POST',
          body: await pictureForm(imagePath),
          // On a poor line a picture takes its time.
          timeout: 3 * 60_000,
        }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Pets', 'PetImage'],
      onQueryStarted: shownAtOnce(({ globalPetId, imageData }, show) => {
        if (!imageData) return
        const picture = { content: imageData, name: 'file.jpg' }
        show(petsApi.util.updateQueryData('getPetImage', globalPetId, () => picture))
      }),
    }),
    deletePetImage: build.mutation<Success, string>({
      queryFn: asks({
        request: (globalPetId) => ({ url: pathOf('customers', globalPetId, 'image'), method: 'DELETE' }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Pets', 'PetImage'],
    }),
    /** Which pets that a guest described are already among the customer's: the keys of the record. */
    checkMultipleTemporaryPetMatches: build.mutation<
      { matchingTemporaryPets: Record<string, unknown> },
      string[]
    >({
      queryFn: asks({
        request: (temporaryPetIds) => ({
          url: 'api/v1/customers/me/duplicate-pets',
          method: 'POST',
          body: { temporaryPetIds },
        }),
        status: 200,
        read: (body) => ({ matchingTemporaryPets: {}, ...(body as object | null) }),
      }),
      onQueryStarted: records('CUSTOMER_API_CHECK_TEMPORARY_PET_MATCHES_QUERY_STARTED'),
    }),
  }),
})

/** A minute back, since the server refuses a moment that its own clock hasn't reached. */
const measuredNow = () => ({
  dateMeasured: new Date(Date.now() - 60_000).toISOString(),
  measuredBy: 'Customer',
})

export const {
  useGetPetsQuery: useGetPetsQueryBase,
  useRegisterPetMutation,
  useEditPetMutation,
  useRemovePetMutation,
  useSetPetIsRescueMutation,
  useUpdatePetWeightMutation,
  useUpdatePetMicrochipMutation,
  useDeletePetMicrochipMutation,
  useGetPetImageQuery,
  useLazyGetPetImageQuery,
  useUploadPetImageMutation,
  useDeletePetImageMutation,
  useCheckMultipleTemporaryPetMatchesMutation,
} = petsApi

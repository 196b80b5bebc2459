import { api } from '@/api/api'
import type { PetCareCentreDetails, PetCareCentreSearchResponse } from '@/api/contract/pet-care-centres'
import { appInsightsApiLogger } from '@/api/logger'
import type { RootState } from '@/app/store'

export type PetCareCentreSearchParams = {
  postcode?: string
  city?: string
  /** Decimal degrees as texts. */
  latitude?: string
  longitude?: string
  retail?: boolean
  vets?: boolean
  groom?: boolean
  radiusMiles?: number
}

/** The step of the sign-up that asks for a store. The server then knows where the customer lives. */
const storeStep = 3

const faultOf = (
  { postcode, city, latitude, longitude }: PetCareCentreSearchParams,
  isSigningUp: boolean,
) => {
  if (!isSigningUp && !postcode && !city && !latitude && !longitude)
    return 'No Postcode or GeoLocation provided'
  if (!latitude || !longitude) return undefined
  if (postcode) return 'Both Postcode, city and GeoLocation provided'
  return city ? 'Both City, city and GeoLocation provided' : undefined
}

const present = (value: unknown) => value !== undefined && value !== null && value !== ''

export const petCareCentresApi = api.injectEndpoints({
  endpoints: (build) => ({
    getPetCentre: build.query<PetCareCentreDetails, string>({
      query: (id) => `/api/v1/pet-care-centres/query?id=${encodeURIComponent(id)}`,
      providesTags: (_result, _error, id) => [{ type: 'PetCareCentre', id }],
      onQueryStarted: (id, { queryFulfilled }) =>
        appInsightsApiLogger('PET_CARE_CENTRES_API_GET_PET_CENTRE_QUERY_STARTED', queryFulfilled, id),
    }),
    searchPetCareCentres: build.query<PetCareCentreSearchResponse, PetCareCentreSearchParams>({
      queryFn: async (search, { getState }, _options, baseQuery) => {
        const isSigningUp = (getState() as RootState).registration.registrationProcessStep === storeStep
        const fault = faultOf(search, isSigningUp)
        if (fault) return { error: { status: 'CUSTOM_ERROR', error: fault } }
        const { data, error, meta } = await baseQuery({
          url: isSigningUp
            ? 'api/v1/registrations/pet-care-centres/closest'
            : 'api/v1/pet-care-centres/search',
          params: Object.fromEntries(
            Object.entries({
              ...search,
              postcode: isSigningUp ? undefined : search.postcode?.toUpperCase(),
            }).filter(([, value]) => present(value)),
          ),
        })
        if (meta?.response?.status === 200) return { data: data as PetCareCentreSearchResponse }
        return { error: error ?? { status: 'CUSTOM_ERROR', error: 'Unexpected answer' } }
      },
      onQueryStarted: (search, { queryFulfilled }) =>
        appInsightsApiLogger('PET_CARE_CENTRES_API_GET_PET_CENTRE_SEARCH_STARTED', queryFulfilled, search),
    }),
  }),
})

export const { useGetPetCentreQuery, useSearchPetCareCentresQuery, useLazySearchPetCareCentresQuery } =
  petCareCentresApi

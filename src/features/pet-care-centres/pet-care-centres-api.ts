import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type {
  PetCareCentreDetails,
  PetCareCentreSearchResponse,
  PetCareCentreSearchResult,
} from '@/api/contract/pet-care-centres'
import type { WithLists } from '@/api/contract/with-lists'
import { complete, withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { postcodeIn } from '@/validation/postcode'

export type FoundCentre = WithLists<PetCareCentreSearchResult, 'availableServices'>
export type FoundCentres = { petCareCentres: FoundCentre[] }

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
  /** Searches near the customer who signs up: the server knows where they live. */
  isSigningUp?: boolean
}

/** Where a search begins that somebody has typed: at a postcode, else in a town. */
export const placeOfText = (text: string) => {
  const postcode = postcodeIn(text)
  return postcode ? { postcode } : { city: text }
}

const faultOf = ({ postcode, city, latitude, longitude, isSigningUp }: PetCareCentreSearchParams) => {
  if (!isSigningUp && !postcode && !city && !latitude && !longitude)
    return 'No Postcode or GeoLocation provided'
  if (!latitude || !longitude) return undefined
  if (postcode) return 'Both Postcode, city and GeoLocation provided'
  return city ? 'Both City, city and GeoLocation provided' : undefined
}

const present = (value: unknown) => value !== undefined && value !== null && value !== ''

const askCentres = asks({
  request: ({ isSigningUp, ...search }: PetCareCentreSearchParams) => ({
    url: isSigningUp ? 'api/v1/registrations/pet-care-centres/closest' : 'api/v1/pet-care-centres/search',
    params: Object.fromEntries(
      Object.entries({
        ...search,
        postcode: isSigningUp ? undefined : search.postcode?.toUpperCase(),
      }).filter(([, value]) => present(value)),
    ),
  }),
  status: 200,
  read: (body) => {
    const { petCareCentres } = body as PetCareCentreSearchResponse
    const found = complete(petCareCentres, 'name', 'address', 'geolocation')
    return { petCareCentres: found.map((centre) => withLists(centre, 'availableServices')) }
  },
})

export const petCareCentresApi = api.injectEndpoints({
  endpoints: (build) => ({
    getPetCentre: build.query<PetCareCentreDetails, string>({
      queryFn: asks({
        request: (id: string) => `/api/v1/pet-care-centres/query?id=${encodeURIComponent(id)}`,
        read: (centre) => complete([centre as PetCareCentreDetails], 'name', 'address', 'geolocation')[0],
      }),
      providesTags: (_result, _error, id) => [{ type: 'PetCareCentre', id }],
      onQueryStarted: records('PET_CARE_CENTRES_API_GET_PET_CENTRE_QUERY_STARTED', (id) => id),
    }),
    searchPetCareCentres: build.query<FoundCentres, PetCareCentreSearchParams>({
      extraOptions: { knowsById: true },
      queryFn: (search, ...rest) => {
        const fault = faultOf(search)
        return fault ? { error: { status: 'CUSTOM_ERROR', error: fault } } : askCentres(search, ...rest)
      },
      // Without its argument: it tells where the customer is.
      onQueryStarted: records('PET_CARE_CENTRES_API_GET_PET_CENTRE_SEARCH_STARTED'),
    }),
  }),
})

export const { useGetPetCentreQuery, useSearchPetCareCentresQuery, useLazySearchPetCareCentresQuery } =
  petCareCentresApi

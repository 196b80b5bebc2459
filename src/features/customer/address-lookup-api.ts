import { api } from '@/api/api'
import type { AddressLookupResponse, LookupAddress } from '@/api/contract/checkout'
import { records } from '@/api/logger'

export type AddressLookupOption = { label: string; id: string }

export const getAddressesMapper = ({ addresses = [] }: AddressLookupResponse): AddressLookupOption[] =>
  addresses.map(({ addressId, displayAddress }) => ({ label: displayAddress, id: addressId }))

/** Telemetry learns that an address was looked up, never which one. */
export const addressLookupApi = api.injectEndpoints({
  endpoints: (build) => ({
    getAddresses: build.query<AddressLookupOption[], string>({
      extraOptions: { isAskedOnce: true },
      query: (postcode) => ({ url: 'api/v1/addresses', params: { postcode: postcode.toUpperCase() } }),
      transformResponse: getAddressesMapper,
      onQueryStarted: records('CHECKOUT_API_GET_ADDRESSES'),
    }),
    getAddress: build.query<LookupAddress, string>({
      extraOptions: { isAskedOnce: true },
      query: (addressId) => `api/v1/addresses/${encodeURIComponent(addressId)}`,
      onQueryStarted: records('CHECKOUT_API_GET_ADDRESS'),
    }),
  }),
})

export const { useLazyGetAddressesQuery, useLazyGetAddressQuery } = addressLookupApi

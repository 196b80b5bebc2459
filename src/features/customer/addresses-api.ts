import { asks, success, type Success } from '@/api/answers'
import type { Customer, CustomerAddress } from '@/api/contract/customers'
import { records } from '@/api/logger'
import { changedEntry, newEntry, noEntry, proved } from '@/api/lost-answers'
import { shownAtOnce } from '@/api/shown-at-once'

import { customerApi } from './customer-api'
import { onceTaken } from './once-taken'
import { knownCustomer } from './place-of-customer'

type AddressBody = Partial<Omit<CustomerAddress, 'id'>> & { isReusable?: boolean }
type ChangeOfAddress = { addressId: string; updatedAddress: AddressBody }
type AddressOfCustomer = { addressId: string; customerId: string }

const listed = (list: 'deliveryAddresses' | 'billingAddresses') =>
  asks({
    request: () => 'api/v1/customers/me',
    read: (customer) => (customer as Partial<Customer>)[list] ?? [],
  })

const likeAddress = (address: AddressBody) => {
  const { firstName, lastName, phoneNumber, line1, line2, city, postcode, isPrimary } = address
  return { firstName, lastName, phoneNumber, line1, line2, city, postcode, ...(isPrimary && { isPrimary }) }
}

const writeChange = onceTaken<ChangeOfAddress>(
  ({ addressId, updatedAddress }, customerId, dispatch) =>
    dispatch(
      customerApi.util.updateQueryData('getCustomer', customerId, ({ deliveryAddresses }) => {
        for (const address of deliveryAddresses) {
          if (address.id === addressId) Object.assign(address, updatedAddress)
          else if (updatedAddress.isPrimary) address.isPrimary = false
        }
      }),
    ),
  'CUSTOMER_EDIT_ADDRESS_QUERY_STARTED',
)

const withId = ({ id }: CustomerAddress) => ({ ...success(), id })

export const addressesApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    addDeliveryAddress: build.mutation<Success & { id: string }, AddressBody>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: (body: AddressBody) => ({
            url: 'api/v1/customers/me/delivery-addresses',
            method: 'PUT',
            body,
          }),
          status: 200,
          read: (saved) => (saved ? withId(saved as CustomerAddress) : undefined),
        }),
        newEntry({ list: listed('deliveryAddresses'), id: 'id', like: likeAddress, read: withId }),
      ),
      invalidatesTags: ['Customer'],
    }),
    editDeliveryAddress: build.mutation<Success, ChangeOfAddress>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: ({ addressId, updatedAddress }: ChangeOfAddress) => ({
            url: `api/v1/customers/me/delivery-addresses/${encodeURIComponent(addressId)}`,
            method: 'PATCH',
            body: updatedAddress,
          }),
          status: 204,
          read: success,
        }),
        changedEntry(
          listed('deliveryAddresses'),
          ({ id }, { addressId }: ChangeOfAddress) => id === addressId,
          ({ updatedAddress }) => likeAddress(updatedAddress),
        ),
      ),
      // Plans show where they go.
      invalidatesTags: ['Customer', 'PetPlans', 'PetPlan'],
      onQueryStarted: writeChange,
    }),
    removeDeliveryAddress: build.mutation<unknown, AddressOfCustomer>({
      queryFn: proved(
        asks({
          request: ({ addressId }: AddressOfCustomer) => ({
            url: `/api/v1/customers/me/delivery-addresses/${encodeURIComponent(addressId)}`,
            method: 'DELETE',
          }),
          read: success,
        }),
        noEntry(listed('deliveryAddresses'), ({ id }, { addressId }) => id === addressId),
      ),
      invalidatesTags: ['Customer'],
      onQueryStarted: records('CUSTOMER_API_REMOVE_DELIVERY_ADDRESS', ({ addressId }) => ({ addressId })),
    }),
    postPrimaryAddress: build.mutation<unknown, AddressOfCustomer>({
      query: ({ addressId }) => ({
        url: `api/v1/customers/me/delivery-addresses/${encodeURIComponent(addressId)}/primary`,
        method: 'POST',
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: shownAtOnce(({ addressId, customerId }, show) => {
        show(
          customerApi.util.updateQueryData('getCustomer', customerId, ({ deliveryAddresses }) => {
            const former = deliveryAddresses.find(({ isPrimary }) => isPrimary)
            const chosen = deliveryAddresses.find(({ id }) => id === addressId)
            if (!former || !chosen) return
            former.isPrimary = false
            chosen.isPrimary = true
          }),
        )
      }),
    }),
    addBillingAddress: build.mutation<CustomerAddress, AddressBody>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: (body: AddressBody) => ({
            url: 'api/v1/customers/me/billing-addresses',
            method: 'PUT',
            body,
          }),
          read: (saved) => (saved as CustomerAddress | null) ?? undefined,
        }),
        newEntry({
          list: listed('billingAddresses'),
          id: 'id',
          like: likeAddress,
          read: (address) => address,
        }),
      ),
      invalidatesTags: ['PaymentCards', 'Customer'],
      onQueryStarted: records('CUSTOMER_API_SAVE_BILLING_ADDRESS'),
    }),
  }),
})

export const {
  useAddDeliveryAddressMutation,
  useEditDeliveryAddressMutation,
  useRemoveDeliveryAddressMutation,
  usePostPrimaryAddressMutation,
  useAddBillingAddressMutation,
} = addressesApi

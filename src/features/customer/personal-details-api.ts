import { asks, needed, success, type Success } from '@/api/answers'
import type { PersonalDetailsBody } from '@/api/contract/checkout'

import { customerApi } from './customer-api'
import { onceTaken } from './once-taken'

/** The customer's name and number. */
export const personalDetailsApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    savePersonalDetails: build.mutation<Success, PersonalDetailsBody>({
      queryFn: asks({
        needs: needed(
          ({ auth, customer }) =>
            customer.customerId ?? auth.authResult?.account.claims.extension_GlobalCustomerId,
          'No customerId found',
        ),
        request: (body) => ({ url: 'api/v1/customers/me/personal-details', method: 'PUT', body }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: onceTaken(({ phoneNumber, ...names }, customerId, dispatch) =>
        dispatch(
          customerApi.util.updateQueryData('getCustomer', customerId, (customer) => {
            const others = customer.phones.filter(({ isPrimary }) => !isPrimary)
            const phones = [{ number: phoneNumber, isPrimary: true }, ...others]
            Object.assign(customer, names, { phones })
          }),
        ),
      ),
    }),
  }),
})

export const { useSavePersonalDetailsMutation } = personalDetailsApi

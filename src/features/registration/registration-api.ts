import { createdId, expectStatus, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type { Customer } from '@/api/contract/customers'
import type { EcommCustomerRequest, RegistrationFlow, StepCompletion } from '@/api/contract/registration'
import { records } from '@/api/logger'
import { setCustomerId } from '@/features/customer/customer-slice'

import { setRegistrationFlowId } from '../customer/registration-slice'

const flows = 'api/v1/registration-flows'

export const registrationApi = api.injectEndpoints({
  endpoints: (build) => ({
    createRegistrationFlow: build.mutation<Success, { registrationFlowName: string }>({
      queryFn: async (body, { dispatch }, _options, send) => {
        const answer = await send({ url: flows, method: 'POST', body })
        const { id } = (answer.data ?? {}) as Partial<RegistrationFlow>
        if (id) dispatch(setRegistrationFlowId(id))
        return expectStatus(201, answer, success)
      },
    }),
    getRegistrationFlow: build.query<RegistrationFlow, string>({
      query: (id) => `${flows}/${encodeURIComponent(id)}`,
    }),
    completeRegistrationStep: build.mutation<unknown, StepCompletion & { registrationFlowId: string }>({
      query: ({ registrationFlowId, ...body }) => ({
        url: `${flows}/${encodeURIComponent(registrationFlowId)}/complete-step`,
        method: 'POST',
        body,
      }),
    }),
    createEcommCustomer: build.mutation<Success, EcommCustomerRequest>({
      queryFn: async (body, { dispatch }, _options, send) => {
        const answer = await send({
          url: 'api/v1/customers/create-ecomm-customer',
          method: 'POST',
          body,
          responseHandler: 'text',
        })
        if (answer.error) return { error: answer.error }
        const id = createdId(answer)
        // Going on without it would sign up whoever was here before.
        if (!id) return { error: { status: 'CUSTOM_ERROR', error: 'The new customer has no id' } }
        dispatch(setCustomerId(id))
        return { data: success() }
      },
      onQueryStarted: records('AUTH_API_CREATE_ECOMM_CUSTOMER'),
    }),
    getRegistrationDetails: build.query<Pick<Customer, 'preferredPetCareCentreId'>, void>({
      query: () => 'api/v1/registrations/details',
      providesTags: ['Customer'],
    }),
  }),
})

export const {
  useCreateRegistrationFlowMutation,
  useGetRegistrationFlowQuery,
  useCompleteRegistrationStepMutation,
  useCreateEcommCustomerMutation,
  useGetRegistrationDetailsQuery,
} = registrationApi

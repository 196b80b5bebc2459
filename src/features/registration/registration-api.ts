import { asks, createdId, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type { Customer } from '@/api/contract/customers'
import type { EcommCustomerRequest, RegistrationFlow, StepCompletion } from '@/api/contract/registration'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { setCustomerId } from '@/features/customer/customer-slice'

import { setRegistrationFlowId } from './registration-slice'

const flows = 'api/v1/registration-flows'

export const registrationApi = api.injectEndpoints({
  endpoints: (build) => ({
    createRegistrationFlow: build.mutation<Success, { registrationFlowName: string }>({
      queryFn: asks({
        request: (body) => ({ url: flows, method: 'POST', body }),
        onAnswer: ({ data }, { dispatch }) => {
          const { id } = (data ?? {}) as Partial<RegistrationFlow>
          if (id) dispatch(setRegistrationFlowId(id))
        },
        status: 201,
        read: success,
      }),
    }),
    getRegistrationFlow: build.query<WithLists<RegistrationFlow>, string>({
      query: (id) => `${flows}/${encodeURIComponent(id)}`,
      transformResponse: (flow: RegistrationFlow) =>
        withLists(flow, 'completeRegistrationSteps', 'incompleteRegistrationSteps'),
    }),
    completeRegistrationStep: build.mutation<unknown, StepCompletion & { registrationFlowId: string }>({
      query: ({ registrationFlowId, ...body }) => ({
        url: `${flows}/${encodeURIComponent(registrationFlowId)}/complete-step`,
        method: 'POST',
        body,
      }),
    }),
    createEcommCustomer: build.mutation<Success, EcommCustomerRequest>({
      queryFn: asks({
        request: (body) => ({
          url: 'api/v1/customers/create-ecomm-customer',
          method: 'POST',
          body,
          responseHandler: 'text',
        }),
        onAnswer: (answer, { dispatch }) => {
          const id = createdId(answer)
          if (id && !answer.error) dispatch(setCustomerId(id))
        },
        // Going on without the id would sign up whoever was here before.
        read: (_, answer) => (createdId(answer) ? success() : undefined),
      }),
      onQueryStarted: records('AUTH_API_CREATE_ECOMM_CUSTOMER'),
    }),
    getRegistrationDetails: build.query<Pick<Customer, 'preferredPetCareCentreId'>, void>({
      extraOptions: { knowsById: true },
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

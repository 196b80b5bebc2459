import { asks, success } from '@/api/answers'
import { api } from '@/api/api'
import type { CustomerMessage } from '@/api/contract/communications'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { shownAtOnce } from '@/api/shown-at-once'

type Messages = { messages?: CustomerMessage[] }

const pathOf = (customerMessageId: string) => `api/v1/communications/messages/${customerMessageId}`

/** What the retailer wants to tell this customer. */
export const communicationsApi = api.injectEndpoints({
  endpoints: (build) => ({
    getMessages: build.query<WithLists<Messages>, void>({
      queryFn: asks({
        request: () => 'api/v1/communications/messages',
        none: {},
        read: (body) => withLists(body as Messages, 'messages'),
      }),
      providesTags: ['Messages'],
      keepUnusedDataFor: 0,
    }),
    dismissMessage: build.mutation<unknown, string>({
      query: (customerMessageId) => ({ url: `${pathOf(customerMessageId)}/dismiss`, method: 'PATCH' }),
      invalidatesTags: ['Messages'],
      onQueryStarted: shownAtOnce((customerMessageId, show) => {
        show(
          communicationsApi.util.updateQueryData('getMessages', undefined, (reply) => {
            reply.messages = reply.messages.filter(
              (message) => message.customerMessageId !== customerMessageId,
            )
          }),
        )
      }),
    }),
    deleteMessage: build.mutation<unknown, string>({
      queryFn: asks({
        request: (customerMessageId) => ({ url: pathOf(customerMessageId), method: 'DELETE' }),
        read: success,
      }),
      invalidatesTags: ['Messages'],
    }),
  }),
})

export const { useGetMessagesQuery, useDismissMessageMutation, useDeleteMessageMutation } = communicationsApi

import { asks, success, type Ask, type Success } from '@/api/answers'
import type { NewPaymentCard, PaymentCard, StoredPaymentCard } from '@/api/contract/customers'
import { records } from '@/api/logger'
import { changedEntry, newEntry, noEntry, proved } from '@/api/lost-answers'
import { shownAtOnce } from '@/api/shown-at-once'
import { customerApi } from '@/features/customer/customer-api'
import { onceTaken } from '@/features/customer/once-taken'
import { knownCustomer } from '@/features/customer/place-of-customer'
import type { events } from '@/telemetry/events'

import { readPlanPayment } from './plan-payment-api'

export type CustomerPaymentCard = PaymentCard & { cardDisplayName: string }

const cardsPath = 'api/v1/customers/me/payment-cards'
const pathOf = (cardId: string) => `${cardsPath}/${encodeURIComponent(cardId)}`

type StoredCard = Pick<PaymentCard, 'cardId' | 'endOfCardNumber' | 'nameOnCard'> & { isPrimary?: boolean }

const readCards: Ask<unknown, StoredCard[]> = asks({
  request: () => cardsPath,
  none: [],
  read: (cards) => cards as PaymentCard[],
})

/** The card that pays a plan is kept with the plan, not among the others. */
const readCardsFor: Ask<NewPaymentCard, StoredCard[]> = async ({ subscriptionId }, ...rest) => {
  if (!subscriptionId) return readCards(undefined, ...rest)
  const { data: plan, error } = await readPlanPayment({ subscriptionId }, ...rest)
  if (error) return { error }
  const card = plan.paymentCardDetails
  return { data: card ? [{ ...card, cardId: card.paymentCardId }] : [] }
}

const displayNames: Record<string, string> = { VisaDebit: 'Visa Debit', AmericanExpress: 'Amex' }

export const getPaymentCardsMapper = (cards: PaymentCard[]): CustomerPaymentCard[] =>
  cards.map((card) => ({
    ...card,
    cardType: card.cardType === 'VisaDebit' ? 'Visa' : card.cardType,
    cardDisplayName: displayNames[card.cardType] ?? card.cardType,
  }))

const makePrimary = (cards: CustomerPaymentCard[], cardId: string) => {
  const former = cards.find(({ isPrimary }) => isPrimary)
  const chosen = cards.find((card) => card.cardId === cardId)
  if (!former || !chosen) return
  former.isPrimary = false
  chosen.isPrimary = true
}

/** The cards stay on the screen while they are read anew, so they show the change at once. */
const writeChange = (
  change: (cards: CustomerPaymentCard[], cardId: string) => CustomerPaymentCard[] | void,
  event: keyof typeof events,
) =>
  onceTaken<string>((cardId, customerId, dispatch) => {
    dispatch(
      paymentCardsApi.util.updateQueryData('getPaymentCards', customerId, (cards) => change(cards, cardId)),
    )
  }, event)

export const paymentCardsApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    /** The customer's id isn't sent: it keeps the cards of different customers apart. */
    getPaymentCards: build.query<CustomerPaymentCard[], string>({
      queryFn: asks({
        request: () => cardsPath,
        none: [],
        read: (cards) => getPaymentCardsMapper(cards as PaymentCard[]),
      }),
      providesTags: ['PaymentCards'],
      onQueryStarted: records('CHECKOUT_API_GET_PAYMENT_CARDS'),
    }),
    setPrimaryCard: build.mutation<Success, string>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: (cardId: string) => ({ url: `${pathOf(cardId)}/primary`, method: 'POST' }),
          status: 204,
          read: success,
        }),
        changedEntry(
          readCards,
          (card, cardId: string) => card.cardId === cardId,
          () => ({ isPrimary: true }),
        ),
      ),
      invalidatesTags: ['PaymentCards'],
      onQueryStarted: writeChange(makePrimary, 'CUSTOMER_API_SET_PRIMARY_CARD'),
    }),
    /** As `setPrimaryCard`, but shown at once. */
    postPrimaryCard: build.mutation<unknown, { cardId: string; customerId: string }>({
      query: ({ cardId }) => ({ url: `${pathOf(cardId)}/primary`, method: 'POST' }),
      onQueryStarted: shownAtOnce(({ cardId, customerId }, show) => {
        show(
          paymentCardsApi.util.updateQueryData('getPaymentCards', customerId, (cards) =>
            makePrimary(cards, cardId),
          ),
        )
      }),
    }),
    deletePaymentCard: build.mutation<Success, string>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: (cardId: string) => ({ url: pathOf(cardId), method: 'DELETE' }),
          status: 204,
          read: success,
        }),
        noEntry(readCards, (card, cardId) => card.cardId === cardId),
      ),
      invalidatesTags: ['PaymentCards'],
      onQueryStarted: writeChange(
        (cards, cardId) => cards.filter((card) => card.cardId !== cardId),
        'CUSTOMER_DELETE_PAYMENT_CARD_QUERY_STARTED',
      ),
    }),
    postPaymentCard: build.mutation<StoredPaymentCard, NewPaymentCard>({
      queryFn: proved(
        asks({
          needs: knownCustomer,
          request: (body: NewPaymentCard) => ({ url: cardsPath, method: 'POST', body }),
          read: (stored) => (stored as StoredPaymentCard | null) ?? undefined,
        }),
        {
          ...newEntry({
            list: readCardsFor,
            id: 'cardId',
            like: ({ cardNumber, nameOnCard }) => ({ endOfCardNumber: cardNumber.slice(-4), nameOnCard }),
            read: ({ cardId }) => ({ cardId }),
          }),
          adds: ({ cardNumber, ddcSessionId: _, ...card }) => [cardNumber.slice(-4), card],
        },
      ),
      invalidatesTags: (_result, _error, { subscriptionId }) =>
        subscriptionId ? ['PaymentCards', 'PetPlans', 'PetPlan'] : ['PaymentCards'],
      onQueryStarted: records('CUSTOMER_API_POST_PAYMENT_CARD'),
    }),
    fetchBankIdNumber: build.query<{ bankIdentificationNumber?: string }, { paymentCardId: string }>({
      query: ({ paymentCardId }) => `${pathOf(paymentCardId)}/bank-identification-number`,
    }),
    /**
     * The token for the device-data page: a plain text, or one written as JSON. The page's name isn't sent: each gets a
     * token of its own.
     */
    fetchJWT: build.query<string, string>({
      query: () => ({
        url: '/api/v1/worldpay/generate-ddc-token',
        responseHandler: 'text',
        // Whoever pays waits for a minute: that leaves time for a second try.
        timeout: 20_000,
      }),
      transformResponse: (token: string) => token.replace(/^"|"$/g, ''),
    }),
  }),
})

export const {
  useGetPaymentCardsQuery,
  useSetPrimaryCardMutation,
  usePostPrimaryCardMutation,
  useDeletePaymentCardMutation,
  usePostPaymentCardMutation,
  useLazyFetchBankIdNumberQuery,
  useFetchJWTQuery,
  useLazyFetchJWTQuery,
} = paymentCardsApi

import { isFetchBaseQueryError } from '@/api/guards'

export type PaymentErrorType = 'paymentFailed' | 'itemsUnavailable'

/** The body of a 422, which is plain text rather than JSON. */
const textOf = (error: { status: unknown; originalStatus?: number; data?: unknown }) =>
  error.status === 422 || error.originalStatus === 422 ? error.data : undefined

export const paymentErrorTypeOf = (error: unknown): PaymentErrorType =>
  isFetchBaseQueryError(error) && textOf(error) === 'ItemsUnavailable' ? 'itemsUnavailable' : 'paymentFailed'

const isOneOf = (statuses: number[]) => (error: unknown) =>
  isFetchBaseQueryError(error) &&
  statuses.includes(Number('originalStatus' in error ? error.originalStatus : error.status))

/** The server has understood a payment and turned it down. */
export const isPaymentRefused = isOneOf([400, 422])

/** The session has ended or there is too much to do: nobody has looked at the payment. */
export const isPaymentUnread = isOneOf([401, 403, 429])

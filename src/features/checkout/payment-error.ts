import { isFetchBaseQueryError } from '@/api/guards'

export type PaymentErrorType = 'paymentFailed' | 'itemsUnavailable'

/** The body of a 422, which is plain text rather than JSON. */
const textOf = (error: { status: unknown; originalStatus?: number; data?: unknown }) =>
  error.status === 422 || error.originalStatus === 422 ? error.data : undefined

export const paymentErrorTypeOf = (error: unknown): PaymentErrorType =>
  isFetchBaseQueryError(error) && textOf(error) === 'ItemsUnavailable' ? 'itemsUnavailable' : 'paymentFailed'

/** The server has understood a payment and turned it down. After any other failure it may have taken the money. */
export const isPaymentRefused = (error: unknown) =>
  isFetchBaseQueryError(error) &&
  [400, 422].includes(Number('originalStatus' in error ? error.originalStatus : error.status))

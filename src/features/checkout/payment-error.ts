import { isFetchBaseQueryError, isRefused } from '@/api/guards'

export type PaymentErrorType = 'paymentFailed' | 'itemsUnavailable'

const isOneOf = (error: unknown, ...statuses: number[]) =>
  isFetchBaseQueryError(error) && typeof error.status === 'number' && statuses.includes(error.status)

/** What was to be paid for can't be supplied any more. All other refusals are about the payment. */
export const paymentErrorTypeOf = (error: unknown): PaymentErrorType =>
  isFetchBaseQueryError(error) && error.status === 422 && error.data === 'ItemsUnavailable'
    ? 'itemsUnavailable'
    : 'paymentFailed'

/** The server has understood a payment and turned it down. A conflict may be with the same one, which arrived twice. */
export const isPaymentRefused = (error: unknown) => isRefused(error) && !isOneOf(error, 409)

/** The session has ended or there is too much to do: nobody has looked at the payment. */
export const isPaymentUnread = (error: unknown) => isOneOf(error, 401, 403, 429)

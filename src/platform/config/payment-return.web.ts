import { uuid } from '../uuid'
import { server } from './server'

/** Known to this page alone and to whom it sends: only the payment begun here can answer on it. */
export const returnChannel = `payment-${uuid()}`

/** Of other sites' pages a browser tells nothing, so a payment comes back to a page of the app's own. */
export const paymentReturn = `${globalThis.location?.origin ?? server}/payment-return.html?to=${returnChannel}&page=`
export const challengeReturn = `${paymentReturn}/challenge`

import { needed } from '@/api/answers'
import type { RootState } from '@/app/store'

import { selectCustomerId } from './customer-slice'
import { whenShopperIsKnown } from './who-is-here'

/**
 * Where the server keeps the present customer's things: apart from the others' until the first sign-in. Nothing for a
 * signed-in customer whose id isn't known.
 */
export const placeOf = (state: RootState) => {
  if (!state.auth.authResult?.accessToken) return 'registrations'
  return selectCustomerId(state) ? 'customers/me' : undefined
}

export const placeOfCustomer = {
  // Else a member's things would be asked for in the wrong place.
  ...needed(placeOf, 'No customer id was found', whenShopperIsKnown),
  isPersonal: true,
}

/** Signed in or not: somebody who is signing up has an id as well. */
export const knownCustomer = { ...needed(selectCustomerId, 'No customer id was found'), isPersonal: true }

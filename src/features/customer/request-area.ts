import { needed } from '@/api/answers'
import type { RootState } from '@/app/store'

import { selectCustomerId } from './customer-slice'
import { whenShopperIsKnown } from './who-is-here'

/**
 * Where the present customer's things are: somebody who is signing up has a place apart until the first
 * sign-in. Nothing for a signed-in customer whose id isn't known.
 */
export const requestArea = (state: unknown) => {
  const { auth, ...root } = state as RootState
  if (!auth.authResult?.accessToken) return 'registrations'
  return selectCustomerId({ auth, ...root }) ? 'customers/me' : undefined
}

export const placeOfCustomer = needed(
  requestArea,
  'No customer id was found',
  // Else a member's things would be asked for in the wrong place.
  whenShopperIsKnown,
)

export const signedInCustomer = needed(selectCustomerId, 'No customer id was found')

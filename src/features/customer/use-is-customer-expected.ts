import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useAppSelector } from '@/store/hooks'

import { useHasWaited } from './use-has-waited'

const patience = 5000

/** True while a customer who was here before is being signed in again: they need not see a guest's page first. */
export const useIsCustomerExpected = () => {
  const isSignedIn = useIsSignedIn()
  const isKnown = useAppSelector(
    // A guest is known by their e-mail address and has no card.
    ({ auth, customer }) =>
      !auth.hasInitialized &&
      Boolean(customer.customerId && (customer.vipBarcode ?? !customer.customerEmail)),
  )
  const hasWaited = useHasWaited(patience)
  return isKnown && !isSignedIn && !hasWaited
}

import { useEffect, useState } from 'react'

import { useAuth } from '@/features/auth/use-auth'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useAppSelector } from '@/store/hooks'

const patience = 5000

/** True while a customer who was here before is being signed in again: they need not see a guest's page first. */
export const useIsCustomerExpected = () => {
  const { isSignedIn } = useAuth()
  const isKnown = useAppSelector(selectCustomerId) !== null
  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), patience)
    return () => clearTimeout(timer)
  }, [])
  return isKnown && !isSignedIn && !hasWaited
}

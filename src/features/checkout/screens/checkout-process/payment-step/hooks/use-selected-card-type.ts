import { skipToken } from '@reduxjs/toolkit/query'

import { useAuth } from '@/features/auth/use-auth'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useGetPaymentCardsQuery } from '@/features/customer/payment-cards-api'
import { useAppSelector } from '@/store/hooks'

/** Whether the given saved card, or else the primary one, is from American Express. */
export const useSelectedCardType = (chosenId?: string | null) => {
  const { isSignedIn } = useAuth()
  const customerId = useAppSelector(selectCustomerId)
  const { currentData } = useGetPaymentCardsQuery(isSignedIn && customerId ? customerId : skipToken)
  const card = currentData?.find(({ cardId, isPrimary }) => (chosenId ? cardId === chosenId : isPrimary))
  return card?.cardType === 'AmericanExpress'
}

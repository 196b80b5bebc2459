import { skipToken } from '@reduxjs/toolkit/query'

import { useAppSelector } from '@/store/hooks'

import { useGetCustomerQueryBase } from './customer-api'
import { selectCustomerId } from './customer-slice'

/**
 * The present customer's record. Nothing is asked while nobody is known. It is read anew when the app or the tab comes
 * to the front: it may have been changed elsewhere.
 */
export const useGetCustomerQuery = ({ skip = false } = {}) => {
  const customerId = useAppSelector(selectCustomerId)
  const query = useGetCustomerQueryBase(skip || !customerId ? skipToken : customerId, {
    refetchOnFocus: true,
  })
  // `data` would go on giving the former customer's record after a sign-out.
  return { ...query, data: query.currentData }
}

import { skipToken } from '@reduxjs/toolkit/query'

import { useAppSelector } from '@/store/hooks'

import { useGetCustomerQueryBase } from './customer-api'
import { selectCustomerId } from './customer-slice'

/** The present customer's record. Nothing is asked while nobody is known. */
export const useGetCustomerQuery = (skip = false) => {
  const customerId = useAppSelector(selectCustomerId)
  const query = useGetCustomerQueryBase(skip || !customerId ? skipToken : customerId)
  // `data` would go on giving the former customer's record after a sign-out.
  return { ...query, data: query.currentData }
}

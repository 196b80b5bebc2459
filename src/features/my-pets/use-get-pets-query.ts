import { skipToken } from '@reduxjs/toolkit/query'

import { selectCustomerId } from '@/features/customer/customer-slice'
import { useAppSelector } from '@/store/hooks'

import { useGetPetsQueryBase } from './pets-api'

/** The present customer's pets. Nothing is asked while nobody is known. */
export const useGetPetsQuery = (skip = false) => {
  const customerId = useAppSelector(selectCustomerId)
  const query = useGetPetsQueryBase(skip || !customerId ? skipToken : customerId)
  // `data` would still be the former customer's while the new one's load.
  return { ...query, data: skip || !customerId ? undefined : query.currentData }
}

import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect, useState } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useAppSelector } from '@/store/hooks'

import { useGetVipBarcodeQuery } from './customer-api'
import { useGetCustomerQuery } from './use-get-customer-query'

/**
 * The barcode of the customer's club card. One that isn't made yet is asked for until it is there: ever more rarely, and
 * only while somebody looks.
 */
export const useVipBarcode = () => {
  const isSignedIn = useIsSignedIn()
  const { customerId, vipBarcode } = useAppSelector((state) => state.customer)
  const vipNumber = useGetCustomerQuery().data?.vipNumber
  const isMissing = isSignedIn && customerId && vipNumber && !vipBarcode?.content
  const isInFront = useAppSelector(({ global }) => global.appStatus === 'active')
  const [pause, setPause] = useState(5000)
  const { isFetching } = useGetVipBarcodeQuery(
    isMissing ? { globalCustomerId: customerId, vipNumber, height: 300, width: 400 } : skipToken,
    { pollingInterval: isInFront ? pause : 0, refetchOnFocus: true },
  )
  useEffect(() => {
    if (isFetching) setPause((before) => 2 * before)
  }, [isFetching])
  return vipBarcode
}

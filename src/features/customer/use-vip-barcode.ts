import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'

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
  const [last, setLast] = useState({ requestId: '', pause: 2500 })
  const { requestId = '' } = useGetVipBarcodeQuery(
    isMissing ? { globalCustomerId: customerId, vipNumber, height: 300, width: 400 } : skipToken,
    { pollingInterval: isInFront ? last.pause : 0, refetchOnFocus: true },
  )
  if (requestId !== last.requestId) setLast({ requestId, pause: 2 * last.pause })
  return vipBarcode
}

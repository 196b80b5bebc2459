import { skipToken } from '@reduxjs/toolkit/query'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useAppSelector } from '@/store/hooks'

import { useGetVipBarcodeQuery } from './customer-api'
import { useGetCustomerQuery } from './use-get-customer-query'

/** The barcode of the customer's club card, asked for where it is missing. */
export const useVipBarcode = () => {
  const isSignedIn = useIsSignedIn()
  const { customerId, vipBarcode } = useAppSelector((state) => state.customer)
  const vipNumber = useGetCustomerQuery().data?.vipNumber
  const isMissing = isSignedIn && customerId && vipNumber && !vipBarcode?.content
  useGetVipBarcodeQuery(
    isMissing ? { globalCustomerId: customerId, vipNumber, height: 300, width: 400 } : skipToken,
    // One that isn't made yet may be there when the card is looked at again.
    { refetchOnMountOrArgChange: true, refetchOnFocus: true },
  )
  return vipBarcode
}

import type { VipBarcode } from '@/features/customer/customer-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useAppSelector } from '@/store/hooks'

import { barcodeUriOf } from './barcode-uri'

export const useYourVipClubCard = (vipBarcode?: VipBarcode) => {
  const stored = useAppSelector((state) => state.customer.vipBarcode)
  const { currentData: customer } = useGetCustomerQuery()
  return { barcodeURI: barcodeUriOf(vipBarcode ?? stored), vipNumber: customer?.vipNumber ?? '' }
}

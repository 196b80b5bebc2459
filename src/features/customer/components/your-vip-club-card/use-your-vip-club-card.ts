import type { VipBarcode } from '@/features/customer/customer-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useVipBarcode } from '@/features/customer/use-vip-barcode'

import { barcodeUriOf } from './barcode-uri'

export const useYourVipClubCard = (vipBarcode?: VipBarcode) => {
  const stored = useVipBarcode()
  const { currentData: customer } = useGetCustomerQuery()
  return { barcodeURI: barcodeUriOf(vipBarcode ?? stored), vipNumber: customer?.vipNumber ?? '' }
}

import { useEffect } from 'react'

import { useGetTapToScanCopyQuery } from '@/features/content/content-api'
import { barcodeUriOf } from '@/features/customer/components/your-vip-club-card/barcode-uri'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useVipBarcode } from '@/features/customer/use-vip-barcode'
import { standardTapToScanCopy } from '@/features/home/use-home-content'
import { useOpen } from '@/navigation/open'
import { SheetManager } from '@/platform/sheets'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

const id = 'vip-club-card-sheet' as const

export const useVipClubCardSheet = () => {
  const open = useOpen()
  const barcode = useVipBarcode()
  const { currentData: customerData } = useGetCustomerQuery()
  const { data: copy = standardTapToScanCopy } = useGetTapToScanCopyQuery()
  const isSomebodyKnown = useAppSelector((state) => Boolean(selectCustomerId(state)))

  // Signed out in another tab, for example.
  useEffect(() => {
    if (!isSomebodyKnown) SheetManager.hide(id).catch(logErrorToAppInsights)
  }, [isSomebodyKnown])

  const handleViewMyVouchers = () => {
    SheetManager.hide(id).catch(logErrorToAppInsights)
    open('VouchersAndOffers', { excludeInstoreVouchersAndShowApply: false })
  }

  return {
    id,
    barcodeURI: barcodeUriOf(barcode),
    customerData,
    imageUri: copy.imageUri,
    handleViewMyVouchers,
  }
}

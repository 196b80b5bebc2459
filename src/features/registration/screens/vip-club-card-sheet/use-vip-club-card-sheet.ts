import { useNavigation } from '@react-navigation/native'

import { useGetTapToScanCopyQuery } from '@/features/content/content-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { standardTapToScanCopy } from '@/features/home/use-home-content'
import { DrawerRoutes, RootStackRoutes } from '@/navigation/routes'
import { SheetManager } from '@/platform/sheets'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { barcodeUriOf } from '../../components/your-vip-club-card/barcode-uri'

const id = 'vip-club-card-sheet'

export const useVipClubCardSheet = () => {
  const navigation = useNavigation()
  const barcode = useAppSelector((state) => state.customer.vipBarcode)
  const { currentData: customerData } = useGetCustomerQuery()
  const { data: copy = standardTapToScanCopy } = useGetTapToScanCopyQuery()

  const handleViewMyVouchers = () => {
    SheetManager.hide(id).catch(logErrorToAppInsights)
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.VouchersAndOffers,
      params: { excludeInstoreVouchersAndShowApply: false },
    })
  }

  return {
    id,
    barcodeURI: barcodeUriOf(barcode),
    customerData,
    imageUri: copy.imageUri,
    handleViewMyVouchers,
  }
}

import type { StockWarning } from '@/api/contract/basket'
import { Alert, View } from '@/components/design-system'

import { getBannerText } from './get-banner-text'

type BasketDeliveryBannerProps = {
  selectedDeliveryMethod: string | undefined
  storeName: string | undefined
  warnings: StockWarning[]
}

const icons = { success: 'TickCircleFill', warning: 'InfoOutline', error: 'WarningFill' } as const

export function BasketDeliveryBanner(situation: BasketDeliveryBannerProps) {
  const text = getBannerText(situation)
  if (!text) return null
  return (
    <View testID="basket-delivery-banner">
      <Alert theme={text.status} iconName={icons[text.status]} label={text.message} />
    </View>
  )
}

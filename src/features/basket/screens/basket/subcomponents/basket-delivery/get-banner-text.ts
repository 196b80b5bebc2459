import type { StockWarning } from '@/api/contract/basket'
import { i18n } from '@/i18n/i18n'

type Situation = {
  selectedDeliveryMethod: string | undefined
  storeName: string | undefined
  warnings: StockWarning[]
}
type BannerText = { message: string; status: 'success' | 'warning' | 'error' }

/** Whether the basket can go to the checkout by the chosen method, or what is in its way. */
export const getBannerText = ({
  selectedDeliveryMethod: method,
  storeName,
  warnings,
}: Situation): BannerText | undefined => {
  const text = (status: BannerText['status'], name: string) => ({
    status,
    message: i18n.t(`Basket.BasketDelivery.${name}`, { storeName }),
  })
  const isCollected = method === 'ClickAndCollect' && Boolean(storeName)

  if (warnings.length && method === 'Unknown') return text('warning', 'basketDeliveryMethodRequired')
  const problem = warnings.includes('Limited')
    ? 'limited'
    : warnings.includes('OutOfStock')
      ? 'outOfStock'
      : undefined
  if (!problem) return text('success', isCollected ? 'checkoutNowStore' : 'checkoutNowDeliver')
  if (isCollected) return text('error', `${problem}Store`)
  return method === 'HomeDelivery' ? text('error', `${problem}Delivery`) : undefined
}

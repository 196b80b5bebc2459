import type { BasketSummary, StockWarning } from '@/api/contract/basket'

/** What stands in the way of the basket's delivery method; until one is chosen, of a delivery. */
export const getWarnings = (basket: BasketSummary | undefined): StockWarning[] =>
  (basket?.deliveryMethod === 'ClickAndCollect'
    ? basket.clickAndCollectWarnings
    : basket?.homeDeliveryWarnings) ?? []

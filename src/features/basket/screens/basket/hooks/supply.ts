import type { StockWarning } from '@/api/contract/basket'
import type { Basket, BasketItem } from '@/features/basket/basket-mappers'
import { config, isOn } from '@/platform/config'

/** The chooser between collection and delivery on the basket's own screen, where collection comes first. */
export const hasMethodChoice = (basket: Basket | undefined) =>
  isOn(config.SHOW_CLICK_AND_COLLECT_ONLY) &&
  basket !== undefined &&
  basket.items.length > 0 &&
  basket.items.every((line) => line.availableForClickAndCollect) &&
  (basket.homeDeliveryWarnings.length > 0 ||
    Boolean(basket.clickAndCollectStoreId) ||
    basket.deliveryMethod !== 'Unknown')

const closing: StockWarning[] = ['Limited', 'OutOfStock']

/** What stands in the way of the basket's delivery method; until one is chosen, of a delivery. */
export const getWarnings = (basket: Basket | undefined): StockWarning[] => {
  const { clickAndCollectWarnings, homeDeliveryWarnings } = basket ?? {}
  const warnings =
    basket?.deliveryMethod === 'ClickAndCollect' ? clickAndCollectWarnings : homeDeliveryWarnings
  return (warnings ?? []).filter((warning) => closing.includes(warning))
}

/** What there is of a line for the basket's delivery method; until one is chosen, for a delivery. */
export const getStock = (line: BasketItem) => ({
  level: line.selectedMethodStockLevel ?? line.homeDeliveryStockLevel,
  available: line.enriched ? line.selectedMethodAvailableQuantity : line.availableHomeDeliveryQuantity,
})

/**
 * The basket as the checkout can sell it. What can't be collected may still be delivered, and what only stores sell can
 * be collected: where the shopper has no choice here, the checkout offers it. What has merely run out is told, unless stores
 * have all that is in a basket of which nothing can be delivered now.
 */
export const asSupplied = <Summary extends Basket>(basket: Summary): Summary => {
  if (!getWarnings(basket).length || hasMethodChoice(basket)) return basket
  const canBeDelivered = basket.items.every((line) => line.availableForHomeDelivery)
  if (basket.deliveryMethod === 'ClickAndCollect') {
    const delivered = { ...basket, deliveryMethod: 'HomeDelivery' as const }
    return canBeDelivered && !getWarnings(delivered).length ? delivered : basket
  }
  if (!basket.items.every((line) => line.availableForClickAndCollect)) return basket
  const collected = { ...basket, deliveryMethod: 'ClickAndCollect' as const }
  const isLeftToStores =
    basket.deliveryMethod === 'Unknown' &&
    basket.items.every((line) => line.homeDeliveryStockLevel === 'OutOfStock') &&
    !getWarnings(collected).includes('OutOfStock')
  return !canBeDelivered || isLeftToStores ? collected : basket
}

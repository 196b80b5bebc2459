import type { BasketLine, BasketSummary, StockLevel } from '@/api/contract/basket'
import type { WithLists } from '@/api/contract/with-lists'

/** Added to a line once the basket has a delivery method: the stock for that method alone. */
type MethodStock = {
  enriched: true
  selectedMethodAvailableQuantity: number | undefined
  selectedMethodStockLevel: StockLevel
}

export type BasketItem = BasketLine & Partial<MethodStock>
export type Basket = Omit<WithLists<BasketSummary>, 'items'> & { items: BasketItem[] }

/** The app reads the basket as the server sends it. */
export const basketMapper = (summary: BasketSummary) => summary

export const withMethodStock = (summary: WithLists<BasketSummary>): Basket => {
  if (summary.deliveryMethod === 'Unknown') return summary
  const isCollected = summary.deliveryMethod === 'ClickAndCollect'
  return {
    ...summary,
    items: summary.items.map((line) => ({
      ...line,
      enriched: true,
      selectedMethodAvailableQuantity: isCollected
        ? line.availableClickAndCollectQuantity
        : line.availableHomeDeliveryQuantity,
      selectedMethodStockLevel: isCollected ? line.clickAndCollectStockLevel : line.homeDeliveryStockLevel,
    })),
  }
}

/** The month of the last treatment, "MM/YYYY" in the form, as the first day of that month. */
export const formatLastTreatmentDate = (monthAndYear: string) => {
  const [month = '', year = ''] = monthAndYear.split('/')
  return `${year}-${month.padStart(2, '0')}-01`
}

/** Puts a line back as it was bought. */
export const asAddition = (line: BasketLine): AddToBasketRequest => {
  const { baseProductId, productId, quantity, productSubscriptionResponse: purchase } = line
  const item = { baseProductId, productId, quantity }
  if (purchase?.itemType !== 'SubscriptionOnly') return item
  return {
    ...item,
    frequency: purchase.selectedFrequency,
    frequencyType: purchase.selectedFrequencyType,
    subscriptionType: purchase.subscriptionType ?? undefined,
    subscriptionMetadata: purchase.subscriptionMetadata,
  }
}

export type AddToBasketRequest = {
  baseProductId: string
  productId: string
  quantity: number
  frequency?: number
  frequencyType?: string
  subscriptionType?: string
  subscriptionMetadata?: { globalPetId?: string; petName?: string }
  /** "MM/YYYY". */
  lastTreatmentDate?: string
  /** For a line that replaces another: the caller fetches the basket again. */
  skipInvalidate?: boolean
}

/** Where an addition goes and what it says. Without all three details of a subscription it's a one-time purchase. */
export const additionOf = (request: AddToBasketRequest) => {
  const { baseProductId, quantity, productId } = request
  const { frequency, frequencyType, subscriptionType, subscriptionMetadata, lastTreatmentDate } = request
  const item = { baseProductId, quantity, productId }
  if (!frequency || !frequencyType || !subscriptionType)
    return { route: 'items/one-time-purchase', body: item }
  return {
    route: 'items/subscription',
    body: {
      ...item,
      frequency,
      frequencyType,
      subscriptionType,
      subscriptionMetadata,
      ...(lastTreatmentDate && { lastTreatmentDate: formatLastTreatmentDate(lastTreatmentDate) }),
    },
  }
}

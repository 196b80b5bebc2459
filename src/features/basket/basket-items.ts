import type { BasketLine } from '@/api/contract/basket'

/** The most of one product that a line can hold. */
export const BASKET_ITEM_MAX_QUANTITY = 99

const groups = ['HealthPlan', 'Tidewell', 'None'] as const

const isOneTime = ({ productSubscriptionResponse: purchase }: BasketLine) =>
  !purchase || purchase.itemType === 'OneTimePurchase'

/** Sorts basket lines by the way they are bought. "None" are the one-time purchases. */
export const getBasketItemProperties = <Line extends BasketLine>(lines: Line[]) => {
  const hasRepeat = (type: string) =>
    lines.some(
      ({ productSubscriptionResponse: purchase }) =>
        purchase?.itemType === 'SubscriptionOnly' && purchase.subscriptionType === type,
    )
  const hasHealthPlanItem = hasRepeat('HealthPlan')
  const hasSubscriptionItem = hasRepeat('Tidewell')
  const oneTimePurchaseItems = lines.filter(isOneTime)
  return {
    hasHealthPlanItem,
    hasSubscriptionItem,
    containsSubscription: hasHealthPlanItem || hasSubscriptionItem,
    oneTimePurchaseItems,
    itemPartitions: groups.map((itemType) => ({
      itemType,
      items:
        itemType === 'None'
          ? oneTimePurchaseItems
          : lines.filter(
              (line) => !isOneTime(line) && line.productSubscriptionResponse?.subscriptionType === itemType,
            ),
    })),
  }
}

import type { ReactNode } from 'react'

import type { BasketLine } from '@/api/contract/basket'
import { BasketSummaryItem, View } from '@/components/design-system'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { BasketSection } from '@/features/basket/components/basket-section/basket-section'

type SummaryLinesProps = {
  lines: BasketLine[]
  /** What stands under the lines of each way of buying. */
  footerOf?: (itemType: string) => ReactNode
  testID?: string
}

const attributeOf = ({ productSubscriptionResponse, label }: BasketLine) =>
  productSubscriptionResponse?.subscriptionMetadata?.petName || label

/** Lines to read. Once a plan is among them, each tells its pet or variant, in a box for its way of buying. */
export function SummaryLines({ lines, footerOf, testID }: SummaryLinesProps) {
  const { containsSubscription, itemPartitions, oneTimePurchaseItems } = getBasketItemProperties(lines)
  const list = (items: BasketLine[]) =>
    items.map((item) => (
      <BasketSummaryItem
        key={item.basketItemId}
        item={item}
        attribute={containsSubscription ? attributeOf(item) : undefined}
      />
    ))
  if (!containsSubscription) {
    return (
      <View testID={testID} gap="md">
        {list(oneTimePurchaseItems)}
      </View>
    )
  }
  return (
    <View gap="md">
      {itemPartitions.map(({ itemType, items }) => (
        <BasketSection key={itemType} itemType={itemType} count={items.length} rounded>
          {list(items)}
          {footerOf?.(itemType)}
        </BasketSection>
      ))}
    </View>
  )
}

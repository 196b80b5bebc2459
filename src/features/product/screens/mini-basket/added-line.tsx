import { BasketSummaryItem } from '@/components/design-system'
import type { BasketItem } from '@/features/basket/basket-mappers'
import { BasketSection } from '@/features/basket/components/basket-section/basket-section'

type AddedLineProps = { item: BasketItem | undefined; selectedQuantity: number }

/** The line that was added, in the box of its group when it comes on repeat. */
export function AddedLine({ item, selectedQuantity }: AddedLineProps) {
  if (!item) return null
  const purchase = item.productSubscriptionResponse
  if (!purchase?.subscriptionType || purchase.itemType === 'OneTimePurchase') {
    return (
      <BasketSummaryItem item={item} selectedQuantity={selectedQuantity} showPriceAndPromoDetails={false} />
    )
  }
  return (
    <BasketSection itemType={purchase.subscriptionType} rounded count={1} showCount={false} padding="sm">
      <BasketSummaryItem
        item={item}
        selectedQuantity={selectedQuantity}
        attribute={purchase.subscriptionMetadata?.petName ?? item.label}
        showPricing={false}
      />
    </BasketSection>
  )
}

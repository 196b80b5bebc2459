import { useState } from 'react'

import type { BasketDiscount, BasketLine } from '@/api/contract/basket'
import { colours } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** Offers of lines that come on repeat although they could be bought once. */
const repeatOffers = (items: BasketLine[]) =>
  items.flatMap(({ productSubscriptionResponse: purchase, promotionDescription }) =>
    purchase?.availability === 'All' &&
    purchase.subscriptionType === 'Tidewell' &&
    purchase.itemType === 'SubscriptionOnly' &&
    promotionDescription
      ? [promotionDescription]
      : [],
  )

export const useDiscountSection = (discounts: BasketDiscount[], items: BasketLine[]) => {
  const { t } = useTranslation()
  const [isExpanded, setIsExpanded] = useState(false)
  const onRepeat = repeatOffers(items)
  return {
    isExpanded,
    toggleExpandedState: () => setIsExpanded((before) => !before),
    // Counted in pence: pounds don't add up exactly.
    totalDiscount: discounts.reduce((sum, { value }) => sum + Math.round(value * 100), 0) / 100,
    getDiscountLabel: ({ code, description, discountDisplayText }: BasketDiscount) => {
      if (onRepeat.includes(description)) return t('ProductDetails.promotionalPrice')
      return (code && discountDisplayText) || description
    },
    getDiscountLabelColor: (description: string) =>
      description === 'tidewell saving' || onRepeat.includes(description)
        ? colours.subscription.base.value
        : colours.promotion.base.value,
  }
}

import type { BasketDiscount, BasketLine } from '@/api/contract/basket'
import { Stack } from '@/components/design-system'

import { DiscountSection } from '../discount-section/discount-section'
import { BasketSubtotal, type BasketSubtotalProps } from './basket-subtotal'
import { PricingBreakdown, type PricingBreakdownProps } from './pricing-breakdown'

type PricingSummaryProps = BasketSubtotalProps &
  PricingBreakdownProps & {
    discounts?: BasketDiscount[]
    /** The lines that the discounts belong to. */
    discountedItems?: BasketLine[]
  }

/** The totals beneath the lines of an order. */
export const PricingSummary = ({
  subtotalPrice,
  discounts,
  discountedItems,
  ...breakdown
}: PricingSummaryProps) => (
  <Stack spacing="md">
    <BasketSubtotal
      totalPrice={breakdown.totalPrice}
      subtotalPrice={subtotalPrice}
      isFetching={breakdown.isFetching}
    />
    {discounts && discountedItems ? <DiscountSection discounts={discounts} items={discountedItems} /> : null}
    <PricingBreakdown {...breakdown} />
  </Stack>
)

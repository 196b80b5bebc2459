import type { ProductCallout, PromotionDescription } from '@/api/contract/product'
import { Stack, Text } from '@/components/design-system'
import { Callouts } from '@/features/product/components/callouts/callouts'

import { PromotionDescriptions } from './promotion-descriptions'

type ProductHeadingProps = {
  callouts: ProductCallout[] | null | undefined
  name: string
  brand: string | undefined
  promotionDescriptions?: PromotionDescription[] | null | undefined
}

/** What the product is. The record holds no ratings, so none are shown. */
export const ProductHeading = ({ callouts, name, brand, promotionDescriptions }: ProductHeadingProps) => (
  <Stack spacing="sm">
    <Callouts callouts={callouts} />
    <Text type="brand" variant="heading_3" accessibilityRole="header" testID="product-details-name">
      {name}
    </Text>
    {brand ? (
      <Text variant="caption" testID="product-details-brand">
        {'by '}
        <Text variant="caption" bold>
          {brand}
        </Text>
      </Text>
    ) : null}
    <PromotionDescriptions promotionDescriptions={promotionDescriptions} />
  </Stack>
)

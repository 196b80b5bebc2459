import type { ProductCallout, PromotionDescription } from '@/api/contract/product'
import { colours, Rating, Stack, Text, View } from '@/components/design-system'
import { Callouts } from '@/features/product/components/callouts/callouts'
import { config, isOn } from '@/platform/config'

import { PromotionDescriptions } from './promotion-descriptions'

const hasRating = isOn(config.ENABLE_RATINGS)

type ProductHeadingProps = {
  callouts: ProductCallout[] | null | undefined
  name: string
  brand: string | undefined
  promotionDescriptions?: PromotionDescription[] | null | undefined
}

/** What the product is. Its rating is a fixed one, as the record holds none. */
export const ProductHeading = ({ callouts, name, brand, promotionDescriptions }: ProductHeadingProps) => (
  <Stack spacing="sm">
    <Callouts callouts={callouts} />
    <Text type="brand" variant="heading_3" accessibilityRole="header" testID="product-details-name">
      {name}
    </Text>
    {brand || hasRating ? (
      <View row wrap centerV columnGap="md" testID="product-details-brand">
        {brand ? (
          <Text variant="caption">
            {'by '}
            <Text variant="caption" bold>
              {brand}
            </Text>
          </Text>
        ) : null}
        {hasRating ? (
          <Rating rating={4.5} maxRating={5} ratingCount={10} color={colours.brand.base.value} />
        ) : null}
      </View>
    ) : null}
    <PromotionDescriptions promotionDescriptions={promotionDescriptions} />
  </Stack>
)

import { colours } from '../../tokens/colours'
import { generateFrequencyString } from '../../utilities/generate-frequency-string'
import { Badge } from '../badge/badge'
import { ProductImage } from '../product-image/product-image'
import { Text } from '../text/text'
import { View } from '../view/view'
import { BasketSummaryItemFooter, type BasketSummaryItemFooterProps } from './basket-summary-item-footer'
import { SummaryPrice } from './parts/summary-price'
import type { SummaryLine } from './types'

export type BasketSummaryItemProps = BasketSummaryItemFooterProps & {
  item: SummaryLine
  /** A pet's name, or the variant's. */
  attribute?: string | undefined
  locale?: string | undefined
  /** Shown in place of the line's own quantity. */
  selectedQuantity?: number | null | undefined
  showPriceAndPromoDetails?: boolean | undefined
  showPricing?: boolean | undefined
}

function frequencyOf({ productSubscriptionResponse: subscription }: SummaryLine) {
  const { selectedFrequency: frequency, selectedFrequencyType: frequencyType } = subscription ?? {}
  if (!frequency || !frequencyType) return undefined
  return generateFrequencyString({ frequency, frequencyType, shouldLowercaseLabel: true })
}

/** A basket line to read, not to change. */
export function BasketSummaryItem({
  item,
  attribute,
  locale = 'en-GB',
  selectedQuantity,
  showPriceAndPromoDetails = true,
  showPricing = true,
  ...footer
}: BasketSummaryItemProps) {
  const quantity = selectedQuantity ?? item.quantity
  const subscription = item.productSubscriptionResponse?.itemType === 'SubscriptionOnly'
  const frequency = subscription ? frequencyOf(item) : undefined
  return (
    <View
      row
      padding="lg"
      borderRadius={8}
      borderWidth={subscription ? 0 : 1}
      borderColor={colours.neutral.smoke.value}
      bgColor={colours.neutral.white.value}
      testID="basket-summary-item-container"
      gap="lg"
    >
      <View>
        <ProductImage uri={item.imageUrl} width={56} height={56} />
        {quantity ? (
          <View absolute top={-8} left={0} zIndex={1}>
            <Badge
              label={String(quantity)}
              bold
              shadow
              width={quantity > 99 ? 28 : 20}
              color={colours.neutral.white.value}
              textColor={colours.brand.dark.value}
            />
          </View>
        ) : null}
      </View>
      <View flex justifyContent="space-between" gap="md">
        <Text variant="legal" bold>
          {item.name}
        </Text>
        {showPriceAndPromoDetails ? (
          <View row wrap centerV justifyContent="space-between" columnGap="sm">
            {attribute ? (
              <Text variant="legal" style={{ flexShrink: 1 }}>
                {attribute}
                {frequency ? (
                  <>
                    <Text variant="legal" bold>
                      {'  -  '}
                    </Text>
                    {frequency}
                  </>
                ) : null}
              </Text>
            ) : null}
            {item.promotionDescription && !subscription ? (
              <Text
                variant="legal"
                numberOfLines={1}
                color={colours.promotion.base.value}
                testID="basket-summary-item-promotional-description"
                style={{ flexShrink: 1 }}
              >
                {item.promotionDescription}
              </Text>
            ) : null}
            {showPricing ? (
              <SummaryPrice
                price={item.price}
                promotionPrice={item.promotionPrice}
                subscription={subscription}
                locale={locale}
              />
            ) : null}
          </View>
        ) : null}
        {footer.clickAndCollect || footer.delivery ? <BasketSummaryItemFooter {...footer} /> : null}
      </View>
    </View>
  )
}

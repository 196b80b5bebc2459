import type { BasketDiscount, BasketLine } from '@/api/contract/basket'
import {
  colours,
  Expandable,
  ExpandableContent,
  ExpandableHeader,
  formatPrice,
  Icon,
  spacing,
  Text,
  View,
} from '@/components/design-system'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'

import { useDiscountSection } from './use-discount-section'

type DiscountSectionProps = {
  discounts: BasketDiscount[]
  /** The lines that the savings belong to. */
  items: BasketLine[]
}

const saved = (value: number) => `-${formatPrice(locale, value) ?? ''}`

/** Everything that is saved, behind its total. */
export function DiscountSection({ discounts, items }: DiscountSectionProps) {
  const { t } = useTranslation()
  const { isExpanded, toggleExpandedState, totalDiscount, getDiscountLabel, getDiscountLabelColor } =
    useDiscountSection(discounts, items)
  if (!discounts.length) return null
  return (
    <Expandable
      expanded={isExpanded}
      borderBottomWidth={1}
      borderColor={colours.neutral.smoke.value}
      testID="discount-section-container"
    >
      <ExpandableHeader
        testID="discount-header"
        onPress={toggleExpandedState}
        style={{ minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}
      >
        <Icon name={isExpanded ? 'ChevronUpOutline' : 'ChevronDownOutline'} width={16} height={16} />
        <Text bold style={{ flex: 1 }}>
          {t('Basket.discountsTitle')}
        </Text>
        {totalDiscount === 0 ? null : (
          <Text bold color={colours.promotion.base.value} testID="discount-section-total-discount">
            {saved(totalDiscount)}
          </Text>
        )}
      </ExpandableHeader>
      <ExpandableContent>
        {discounts.map((discount, index) => {
          const colour = getDiscountLabelColor(discount.description)
          return (
            <View
              key={`${discount.code ?? ''}${index}`}
              row
              centerV
              justifyContent="space-between"
              minHeight={50}
              testID={`discount-section-discounts-${discount.code || 'no-code'}`}
              gap="lg"
            >
              <Text variant="caption" color={colour} style={{ flexShrink: 1, maxWidth: 250 }}>
                {getDiscountLabel(discount)}
              </Text>
              <Text variant="caption" bold color={colour}>
                {saved(discount.value)}
              </Text>
            </View>
          )
        })}
      </ExpandableContent>
    </Expandable>
  )
}

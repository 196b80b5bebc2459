import { colours, formatPrice, Icon, Text, View, type IconName } from '@/components/design-system'
import { locale } from '@/i18n/i18n'

import { SeparatorView } from './separator-view'

type OrderHeaderProps = {
  heading: string
  iconName: IconName
  orderId: string
  totalPrice: number
  fade?: boolean
  highlightColour?: string
  showSeperator?: boolean
}

/** How far an order has come, and its price. */
export function OrderHeader({
  heading,
  iconName,
  orderId,
  totalPrice,
  fade = false,
  highlightColour,
  showSeperator = false,
}: OrderHeaderProps) {
  const colour = fade ? colours.neutral.silver.value : colours.neutral.black.value
  return (
    <>
      <View
        row
        centerV
        justifyContent="space-between"
        paddingHorizontal="lg"
        paddingVertical="md"
        bgColor={highlightColour}
        accessible
        accessibilityRole="header"
        accessibilityLabel={`Order number ${orderId}. Total price £${totalPrice}`}
        gap="md"
      >
        <View row centerV flexS gap="sm">
          <Icon
            name={iconName}
            width={16}
            height={16}
            color={colour}
            testID={`order-history-icon-${iconName}`}
          />
          <Text variant="subheading" semiBold color={colour} style={{ flexShrink: 1 }}>
            {heading}
          </Text>
        </View>
        <Text variant="subheading" semiBold color={colour} testID="order-header-price">
          {formatPrice(locale, totalPrice)}
        </Text>
      </View>
      {showSeperator ? <SeparatorView /> : null}
    </>
  )
}

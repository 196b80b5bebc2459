import { type ComponentProps } from 'react'
import { Pressable } from 'react-native'

import { colours } from '@/components/design-system'
import { ProductPrices } from '@/features/product/components/product-prices/product-prices'

type PriceChoiceProps = ComponentProps<typeof ProductPrices> & {
  selected: boolean
  accessibilityLabel: string
  onPress: () => void
  testID?: string
}

/** A price that is also the choice to buy at it. */
export const PriceChoice = ({
  selected,
  accessibilityLabel,
  onPress,
  testID,
  ...prices
}: PriceChoiceProps) => (
  <Pressable
    testID={testID}
    role="radio"
    aria-checked={selected}
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    style={{
      borderRadius: 8,
      borderWidth: 1,
      borderColor: selected ? (prices.textColor ?? colours.brand.base.value) : colours.neutral.smoke.value,
    }}
  >
    <ProductPrices {...prices} />
  </Pressable>
)

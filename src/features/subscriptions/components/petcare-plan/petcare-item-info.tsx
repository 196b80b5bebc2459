import { colours, Text, View } from '@/components/design-system'

type PetcareItemInfoProps = {
  price: string | undefined
  discountedPrice: string | undefined
  label: string
}

/** A line's size, and its price before and with the plan. Prices stand as they were sent. */
export const PetcareItemInfo = ({ price, discountedPrice, label }: PetcareItemInfoProps) => (
  <View row centerV justifyContent="space-between" gap="sm">
    <Text variant="legal">{label}</Text>
    <View row centerV gap="sm">
      {price ? (
        <Text
          variant="legal"
          color={colours.neutral.silver.value}
          accessibilityLabel={`Usual price £${price}`}
          style={{ textDecorationLine: 'line-through' }}
        >
          {`£${price}`}
        </Text>
      ) : null}
      {discountedPrice ? <Text variant="caption" bold>{`£${discountedPrice}`}</Text> : null}
    </View>
  </View>
)

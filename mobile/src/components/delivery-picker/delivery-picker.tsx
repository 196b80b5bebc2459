import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { accessibility } from '../../utilities/accessibility'
import { RadioMark } from '../radio-button/parts/radio-mark'
import { Text } from '../text/text'
import { View } from '../view/view'

export type DeliveryPickerProps<Type extends string = string> = {
  /** What a press reports. */
  deliveryType: Type
  description: string
  price: string
  deliveryPromise?: string | undefined
  selected?: boolean | undefined
  onSelect?: ((deliveryType: Type) => void) | undefined
  accessibilityLabel?: string | undefined
  accessibilityHint?: string | undefined
}

/** One way of delivery among several. Its owner keeps which one is chosen. */
export const DeliveryPicker = <Type extends string>({
  deliveryType,
  description,
  price,
  deliveryPromise,
  selected = false,
  onSelect,
  accessibilityLabel,
  accessibilityHint,
}: DeliveryPickerProps<Type>) => (
  <Pressable
    {...accessibility({
      accessibilityRole: 'radio' as const,
      accessibilityState: { selected, checked: selected },
      accessibilityLabel,
      accessibilityHint,
    })}
    onPress={() => onSelect?.(deliveryType)}
    testID="delivery-picker-container"
    style={[styles.tile, selected ? styles.selected : styles.idle]}
  >
    <View row alignItems="flex-start" gap="md">
      <RadioMark selected={selected} />
      <Text bold style={{ flex: 1 }}>
        {description}
      </Text>
      <Text bold testID="delivery-date-price">
        {price}
      </Text>
    </View>
    {deliveryPromise ? (
      <Text variant="caption" style={{ marginLeft: 36 }}>
        {deliveryPromise}
      </Text>
    ) : null}
  </Pressable>
)

const styles = StyleSheet.create({
  tile: { gap: spacing.lg, padding: 16, borderRadius: 4, backgroundColor: colours.neutral.white.value },
  // The margin makes up for the thinner border, so that nothing moves when the tile is chosen.
  idle: { borderWidth: 1, margin: 1, borderColor: colours.neutral.ash.value },
  selected: { borderWidth: 2, borderColor: colours.brand.base.value },
})

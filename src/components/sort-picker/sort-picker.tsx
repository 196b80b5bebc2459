/*
 * Shows a label beside a field in which the sort order is chosen. It keeps no choice of its own:
 * the caller gets the new one through `onChange` and must pass it back as `value`.
 */
import { colours, Icon, PickerSelect, Text, View, type PickerSelectItem } from '@/components/design-system'

type SortPickerProps = {
  label: string
  items: PickerSelectItem[]
  value: string
  onChange: (value: string) => void
  disabled?: boolean
}

/** How a list is sorted. It fills the box that its place draws around it. */
export function SortPicker({ label, items, value, onChange, disabled = false }: SortPickerProps) {
  // The label, the chosen text and the chevron share this colour.
  const colour = disabled ? colours.neutral.ash.value : colours.brand.dark.value
  // The right padding overrides the horizontal zero on its side and leaves room for the chevron,
  // which is 16 wide.
  const text = [
    { fontSize: 12, minWidth: 50, minHeight: 38, paddingHorizontal: 0, paddingRight: 20 },
    { color: colour },
  ]
  return (
    <View flex row centerV paddingHorizontal="md">
      <Text variant="legal" color={colour} maxFontSizeMultiplier={1.2}>
        {label}
      </Text>
      <PickerSelect
        testID="sort-picker"
        touchableWrapperProps={{ testID: 'sort-picker', accessibilityLabel: label.trim() }}
        items={items}
        value={value}
        onValueChange={(chosen) => {
          // Values of other types are dropped, since `onChange` takes strings only.
          if (typeof chosen === 'string') onChange(chosen)
        }}
        disabled={disabled}
        Icon={() => <Icon name="ChevronDownOutline" width={16} color={colour} />}
        style={{ viewContainer: { flex: 1 }, inputIOS: text, inputAndroid: text }}
      />
    </View>
  )
}

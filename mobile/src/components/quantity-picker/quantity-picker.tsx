import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { TextInput } from '../text-input/text-input'
import type { TextInputProps } from '../text-input/types'

export type QuantityPickerProps = Omit<TextInputProps, 'ref' | 'value' | 'onChange' | 'onChangeText'> & {
  value?: number | undefined
  onChange: (quantity: number) => void
  onInfoPress?: (() => void) | undefined
}

/** A narrow field for a whole quantity of up to two digits. */
export function QuantityPicker({ value, onChange, onInfoPress, ...props }: QuantityPickerProps) {
  return (
    <Stack horizontal spacing="md" centerV>
      <TextInput
        label=""
        accessibilityLabel="Enter quantity"
        value={value?.toString() ?? ''}
        // A browser's keyboard also offers signs and points: only digits make a quantity.
        onChangeText={(text) => {
          if (/^\d*$/.test(text)) onChange(Number(text))
        }}
        keyboardType="number-pad"
        maxLength={2}
        inputContainerStyle={{ width: 80 }}
        {...props}
      />
      {onInfoPress ? (
        <Icon
          name="InfoOutline"
          width={18}
          height={18}
          hitSlop={13}
          style={{ marginTop: 10 }}
          onPress={onInfoPress}
          accessibilityLabel="Quantity hints"
          testID="quantity-picker-icon"
        />
      ) : null}
    </Stack>
  )
}

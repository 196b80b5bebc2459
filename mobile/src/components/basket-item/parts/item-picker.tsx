import { StyleSheet } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { PickerSelect } from '../../picker-select/picker-select'
import type { PickerSelectProps } from '../../picker-select/types'

const Chevron = () => <Icon name="ChevronDownOutline" width={14} />
const Nothing = () => null

type ItemPickerProps = Omit<PickerSelectProps, 'style' | 'Icon' | 'touchableWrapperProps'> & {
  accessibilityLabel: string
  accessibilityHint?: string
  /** As narrow as a number. */
  narrow?: boolean
}

/** A framed picker with its chevron in a cell of its own. What can't be changed stands on a plain ground, without one. */
export function ItemPicker({
  accessibilityLabel,
  accessibilityHint,
  narrow = false,
  testID,
  ...picker
}: ItemPickerProps) {
  const input = narrow ? styles.narrowInput : styles.wideInput
  const field = [styles.field, picker.disabled && styles.fixedField]
  return (
    <PickerSelect
      {...picker}
      testID={testID}
      touchableWrapperProps={{ accessibilityRole: 'combobox', accessibilityLabel, accessibilityHint, testID }}
      Icon={picker.disabled ? Nothing : Chevron}
      style={{
        viewContainer: narrow && (picker.disabled ? styles.fixed : styles.narrow),
        inputIOS: input,
        inputAndroid: input,
        inputIOSContainer: field,
        inputAndroidContainer: field,
        iconContainer: !picker.disabled && styles.chevron,
      }}
    />
  )
}

const styles = StyleSheet.create({
  narrow: { width: 98 },
  fixed: { width: 50 },
  field: {
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.neutral.ash.value,
    backgroundColor: colours.neutral.white.value,
    overflow: 'hidden',
  },
  fixedField: { borderColor: colours.neutral.snow.value, backgroundColor: colours.neutral.snow.value },
  narrowInput: {
    width: 48,
    minHeight: 48,
    paddingLeft: 0,
    paddingRight: 0,
    textAlign: 'center',
    color: colours.brand.dark.value,
  },
  wideInput: { minHeight: 45, paddingLeft: 12, paddingRight: 56, color: colours.brand.dark.value },
  chevron: {
    width: 48,
    alignItems: 'center',
    borderLeftWidth: 1,
    borderLeftColor: colours.neutral.ash.value,
  },
})

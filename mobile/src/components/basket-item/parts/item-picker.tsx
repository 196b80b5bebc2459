import { StyleSheet } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { PickerSelect } from '../../picker-select/picker-select'
import type { PickerSelectProps } from '../../picker-select/types'

const Chevron = () => <Icon name="ChevronDownOutline" width={14} />

type ItemPickerProps = Omit<PickerSelectProps, 'style' | 'Icon' | 'touchableWrapperProps'> & {
  accessibilityLabel: string
  accessibilityHint?: string
  /** As narrow as a number. */
  narrow?: boolean
}

/** A framed picker with its chevron in a cell of its own. */
export function ItemPicker({
  accessibilityLabel,
  accessibilityHint,
  narrow = false,
  testID,
  ...picker
}: ItemPickerProps) {
  const input = narrow ? styles.narrowInput : styles.wideInput
  return (
    <PickerSelect
      {...picker}
      testID={testID}
      touchableWrapperProps={{ accessibilityRole: 'combobox', accessibilityLabel, accessibilityHint, testID }}
      Icon={Chevron}
      style={{
        viewContainer: narrow && styles.narrow,
        inputIOS: input,
        inputAndroid: input,
        inputIOSContainer: styles.field,
        inputAndroidContainer: styles.field,
        iconContainer: styles.chevron,
      }}
    />
  )
}

const styles = StyleSheet.create({
  narrow: { width: 98 },
  field: {
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.neutral.ash.value,
    backgroundColor: colours.neutral.white.value,
    overflow: 'hidden',
  },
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

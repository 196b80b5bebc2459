import type { ReactNode } from 'react'
import { StyleSheet, TextInput, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Icon as DesignIcon } from '../../icon/icon'
import { inputText } from '../../text-input/parts/styles'
import { View } from '../../view/view'

type PickerTextInputProps = {
  value: string | undefined
  placeholder: string | undefined
  disabled: boolean
  style: {
    input?: StyleProp<TextStyle>
    container?: StyleProp<ViewStyle>
    iconContainer?: StyleProp<ViewStyle>
  }
  Icon: (() => ReactNode) | undefined
}

export const PickerIcon = () => <DesignIcon name="ChevronDownOutline" width={14} />

/** What a closed picker shows. Touches take it as a whole. */
export function PickerTextInput({ value, placeholder, disabled, style, Icon }: PickerTextInputProps) {
  return (
    <View style={[styles.container, style.container]}>
      <TextInput
        testID="text_input"
        editable={false}
        tabIndex={-1}
        aria-hidden
        maxFontSizeMultiplier={1.2}
        value={value ?? placeholder ?? ''}
        style={[
          inputText,
          styles.input,
          value === undefined && styles.placeholder,
          disabled && styles.disabled,
          style.input,
        ]}
      />
      <View testID="icon_container" style={[styles.icon, style.iconContainer]}>
        {Icon ? <Icon /> : <PickerIcon />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { pointerEvents: 'none', justifyContent: 'center' },
  input: { minHeight: 40, paddingVertical: 0, paddingRight: 30, color: colours.brand.dark.value },
  placeholder: { color: colours.neutral.silver.value },
  disabled: { color: colours.neutral.smoke.value },
  icon: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
})

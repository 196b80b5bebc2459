import type { ReactNode } from 'react'
import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

type ChoicePressableProps = Omit<PressableProps, 'role' | 'style' | 'onPress' | 'children'> & {
  role: 'checkbox' | 'radio' | 'togglebutton'
  checked: boolean
  disabled?: boolean | undefined
  onPress?: (() => void) | undefined
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The press target of every tick box, radio and switch, with the state that a screen reader tells. */
export function ChoicePressable({
  role,
  checked,
  disabled = false,
  onPress,
  style,
  ...props
}: ChoicePressableProps) {
  return (
    <Pressable
      accessible
      // A browser knows a toggle button as a switch.
      accessibilityRole={Platform.OS === 'web' && role === 'togglebutton' ? 'switch' : role}
      accessibilityState={{ checked, disabled, ...(role === 'radio' && { selected: checked }) }}
      aria-checked={checked}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
      {...props}
    />
  )
}

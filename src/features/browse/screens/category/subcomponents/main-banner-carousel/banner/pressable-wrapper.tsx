import type { ReactNode } from 'react'
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'

type PressableWrapperProps = {
  children: ReactNode
  onPress: (() => void) | undefined
  label: string | undefined
  style: StyleProp<ViewStyle>
}

export const PressableWrapper = ({ children, onPress, label, style }: PressableWrapperProps) =>
  onPress ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={style}
      testID="main-banner-container"
    >
      {children}
    </Pressable>
  ) : (
    <View style={style} testID="main-banner-container">
      {children}
    </View>
  )

import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

import { accessibility } from '../../utilities/accessibility'
import { useExpandableContext } from './hooks/use-expandable-context'

export type ExpandableHeaderProps = Omit<PressableProps, 'children' | 'style' | 'onPress'> & {
  onPress?: () => void
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The pressable header of an `Expandable`. */
export function ExpandableHeader({ onPress, children, style, ...props }: ExpandableHeaderProps) {
  const { expanded } = useExpandableContext()
  return (
    <Pressable
      {...accessibility({
        accessibilityRole: 'button' as const,
        accessibilityState: { expanded },
        ...props,
      })}
      onPress={onPress}
      style={({ pressed }) => [{ opacity: pressed ? 0.7 : 1 }, style]}
    >
      {children}
    </Pressable>
  )
}

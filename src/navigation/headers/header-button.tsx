import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { colours, Icon, type IconName } from '@/components/design-system'

type HeaderButtonProps = {
  label: string
  onPress: () => void
  testID?: string
  /** Draws this icon, or else the children. */
  icon?: IconName
  size?: number
  children?: ReactNode
}

/** A header's control: an icon in a box that a thumb can't miss. */
export function HeaderButton({ label, onPress, testID, icon, size = 20, children }: HeaderButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {icon ? (
        <Icon name={icon} width={size} height={size} color={colours.neutral.charcoal.value} />
      ) : (
        children
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // The box reaches beyond the icon without moving it from its place in the bar.
  button: {
    minWidth: 44,
    height: 44,
    marginHorizontal: -12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  pressed: { opacity: 0.6 },
})

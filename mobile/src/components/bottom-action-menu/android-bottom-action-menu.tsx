import { useRef, type ComponentRef } from 'react'
import { Modal, Pressable, StyleSheet, type View as PlatformView } from 'react-native'

import { useSetFocus } from '../../hooks/use-set-focus'
import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { AnimatedView } from '../animated-view/animated-view'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { ActionMenuProps } from './types'

const { charcoal, smoke, white } = colours.neutral

const Options = ({ options, onPress }: Pick<ActionMenuProps, 'options' | 'onPress'>) => {
  const menu = useRef<ComponentRef<typeof PlatformView>>(null)
  useSetFocus(menu)
  return (
    <View ref={menu} accessibilityRole="menu" accessibilityLabel="Bottom action sheet">
      {options.map((option, index) => (
        <Pressable
          key={option}
          accessibilityRole="menuitem"
          onPress={() => onPress(index + 1)}
          style={{ width: '100%', padding: spacing.xl, backgroundColor: white.value }}
        >
          {({ pressed }) => (
            <Text variant="button" color={pressed ? smoke.value : charcoal.value}>
              {option}
            </Text>
          )}
        </Pressable>
      ))}
    </View>
  )
}

/** The menu where the system has none. It covers the window; a press beside it cancels. */
export const AndroidBottomActionMenu = ({ options, cancelButtonIndex, onPress }: ActionMenuProps) => (
  <Modal transparent onRequestClose={() => onPress(cancelButtonIndex)}>
    <Pressable
      style={StyleSheet.absoluteFill}
      testID="Android Action Sheet Overlay"
      accessibilityLabel="Press to close action sheet"
      onPress={() => onPress(cancelButtonIndex)}
    >
      <AnimatedView
        from={{ opacity: 0, translateY: -20 }}
        animate={{ opacity: 0.6, translateY: 0 }}
        style={{ flex: 1, backgroundColor: charcoal.value }}
      />
    </Pressable>
    <AnimatedView
      from={{ opacity: 0, translateY: 10 }}
      animate={{ opacity: 1, translateY: 0 }}
      style={{ position: 'absolute', bottom: 0, width: '100%' }}
    >
      <Options options={options} onPress={onPress} />
    </AnimatedView>
  </Modal>
)

import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { useTween } from '../../../hooks/use-tween'
import { colours } from '../../../tokens/colours'
import { Text } from '../../text/text'

type FloatingLabelProps = {
  label: string | undefined
  raised: boolean
  /** Leaves room for an icon at the start of the field. */
  indented: boolean
  colour: string
  required: boolean
  style: StyleProp<ViewStyle>
}

const moveTime = 150

export function FloatingLabel({ label, raised, indented, colour, required, style }: FloatingLabelProps) {
  // Beyond this it would reach down to what is typed.
  const growth = raised ? 1.2 : undefined
  const top = useTween(raised ? -10 : 17, moveTime)
  const left = useTween(raised || !indented ? 10 : 40, moveTime)
  if (!label) return null
  return (
    <Animated.View
      testID="text-input-label-container"
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      // At rest it stands in the field, where its margin would cover the end of a narrow one.
      style={[styles.box, !raised && { paddingRight: 0 }, style, { top, left }]}
    >
      {raised ? <View style={styles.gap} /> : null}
      <Text
        variant={raised ? 'legal' : 'caption'}
        color={colour}
        numberOfLines={1}
        maxFontSizeMultiplier={growth}
      >
        {label}
        {required ? (
          <Text variant="caption" color={colours.neutral.silver.value} maxFontSizeMultiplier={growth}>
            {' *'}
          </Text>
        ) : null}
      </Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 1,
    maxWidth: '90%',
    paddingHorizontal: 5,
    elevation: 0,
    pointerEvents: 'none',
  },
  // Opens the border under the words, whatever colour the page has around the field.
  gap: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 8,
    height: 3,
    backgroundColor: colours.neutral.white.value,
  },
})

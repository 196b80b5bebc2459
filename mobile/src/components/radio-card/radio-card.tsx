import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { ChoicePressable } from '../choice/parts/choice-pressable'
import { View } from '../view/view'
import { Strike } from './parts/strike'

export type RadioCardProps = {
  children?: ReactNode
  selected?: boolean | undefined
  onPress?: (() => void) | undefined
  selectionColor?: string | undefined
  accessibilityLabel?: string | undefined
  disabled?: boolean | undefined
  /** One of several cards side by side: its content is centred. */
  asTile?: boolean | undefined
  styles?: { radioContainer?: StyleProp<ViewStyle> } | undefined
  /** Strikes a disabled card out: what it offers can't be bought. */
  useStrikethrough?: boolean | undefined
  /** Blocks presses of a card whose owner greys the content. */
  disableButton?: boolean | undefined
  testID?: string | undefined
}

/** A card that is one option of a choice. */
export function RadioCard({
  children,
  selected = false,
  onPress,
  selectionColor = colours.brand.base.value,
  accessibilityLabel,
  disabled = false,
  asTile = false,
  styles: given,
  useStrikethrough = false,
  disableButton = false,
  testID,
}: RadioCardProps) {
  const blocked = disabled || disableButton
  return (
    <ChoicePressable
      role="radio"
      checked={selected}
      disabled={blocked}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[
        styles.card,
        asTile && styles.tile,
        blocked && styles.blocked,
        selected && { borderColor: selectionColor, boxShadow: `inset 0 0 0 1px ${selectionColor}` },
        given?.radioContainer,
      ]}
    >
      {disabled && useStrikethrough ? <Strike /> : null}
      <View style={disabled && styles.faded}>{children}</View>
    </ChoicePressable>
  )
}

const styles = StyleSheet.create({
  card: {
    minHeight: 44,
    padding: 12,
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colours.neutral.silver.value,
    backgroundColor: colours.neutral.white.value,
    overflow: 'hidden',
  },
  tile: { alignItems: 'center', paddingVertical: 16 },
  blocked: { borderColor: colours.neutral.smoke.value, backgroundColor: colours.neutral.snow.value },
  faded: { opacity: 0.5 },
})

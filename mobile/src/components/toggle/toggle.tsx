import { Animated } from 'react-native'

import { useTween } from '../../hooks/use-tween'
import { colours } from '../../tokens/colours'
import { ChoicePressable } from '../choice/parts/choice-pressable'
import { Text } from '../text/text'
import { View } from '../view/view'

export type ToggleProps = {
  toggled?: boolean | undefined
  disabled?: boolean | undefined
  onPress?: (() => void) | undefined
  label?: string | undefined
}

const moveTime = 180

/** An on and off switch. */
export function Toggle({ toggled = false, disabled = false, onPress, label }: ToggleProps) {
  const on = useTween(toggled ? 1 : 0, moveTime)
  const disabledShare = useTween(disabled ? 1 : 0, moveTime)
  return (
    <View row fullWidth centerV justifyContent="space-evenly">
      {label ? <Text variant="caption">{label}</Text> : null}
      <ChoicePressable
        role="togglebutton"
        checked={toggled}
        disabled={disabled}
        onPress={onPress}
        accessibilityLabel={label}
        hitSlop={10}
        style={{ width: 40, height: 24, borderRadius: 32, justifyContent: 'center' }}
      >
        <Animated.View style={[fill, { backgroundColor: track(on) }]} />
        <Animated.View
          style={[fill, { backgroundColor: colours.neutral.smoke.value, opacity: disabledShare }]}
        />
        <Animated.View
          style={[knob, { marginLeft: on.interpolate({ inputRange: [0, 1], outputRange: [3, 17] }) }]}
        />
      </ChoicePressable>
    </View>
  )
}

const track = (on: Animated.Value) =>
  on.interpolate({
    inputRange: [0, 1],
    outputRange: [colours.neutral.silver.value, colours.brand.base.value],
  })

const fill = { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, borderRadius: 32 } as const
const knob = { width: 20, height: 20, borderRadius: 10, backgroundColor: colours.neutral.white.value }

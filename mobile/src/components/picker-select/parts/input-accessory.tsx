import { Pressable, StyleSheet, type StyleProp, type TextStyle } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Text } from '../../text/text'
import { View } from '../../view/view'

type InputAccessoryProps = {
  doneText: string
  onDonePress?: (() => void) | undefined
  style?: { done?: StyleProp<TextStyle> } | undefined
}

/** The bar above a wheel, with the button that closes it. */
export const InputAccessory = ({ doneText, onDonePress, style }: InputAccessoryProps) => (
  <View testID="input_accessory_view" style={styles.bar}>
    <View />
    <Pressable testID="done_button" accessibilityRole="button" hitSlop={4} onPress={() => onDonePress?.()}>
      <View testID="needed_for_touchable">
        <Text testID="done_text" bold allowFontScaling={false} style={[styles.done, style?.done]}>
          {doneText}
        </Text>
      </View>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: colours.neutral.snow.value,
    borderTopWidth: 1,
    borderTopColor: colours.neutral.smoke.value,
  },
  done: { color: colours.action.base.value, paddingVertical: 10 },
})

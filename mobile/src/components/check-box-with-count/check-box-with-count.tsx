/*
 * Puts a tick box at the left of a row and a count at its right end. A non-empty `color` chooses
 * the swatch, otherwise the plain box is drawn.
 */
import { CheckBox } from '../check-box/check-box'
import { ColorCheckBox } from '../check-box/color-check-box'
import type { CheckBoxProps } from '../check-box/types'
import { Text } from '../text/text'
import { View } from '../view/view'

export type CheckBoxWithCountProps = CheckBoxProps & {
  count?: number | string | undefined
  /** Draws the box as a swatch of this colour. */
  color?: string | undefined
}

/**
 * Takes `count` and `color` out first, so the rest goes to either box unchanged. The box gets at
 * most 90% of the width, which keeps a long label from pushing the count out.
 */
export function CheckBoxWithCount({ count, color, ...props }: CheckBoxWithCountProps) {
  return (
    <View row centerV justifyContent="space-between">
      <View maxWidth="90%">
        {color ? <ColorCheckBox color={color} {...props} /> : <CheckBox {...props} />}
      </View>
      <View flexG alignItems="flex-end" testID="checkbox-count">
        <Text style={{ paddingRight: 12 }}>{count}</Text>
      </View>
    </View>
  )
}

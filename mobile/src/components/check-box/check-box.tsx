/*
 * Draws the square tick box and hands it to CheckBoxRow, which adds the label and the pressing. It
 * keeps no state: the look follows from `checked`, `disabled` and the size on each drawing.
 */
import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { View } from '../view/view'
import { CheckBoxRow } from './parts/check-box-row'
import type { CheckBoxProps } from './types'

/**
 * `side` and `tick` are the widths of the box and its icon; the remaining two values are spread
 * into the style as the border.
 */
const looks = {
  lg: { side: 24, tick: 14, borderRadius: 4, borderWidth: 1 },
  sm: { side: 20, tick: 9, borderRadius: 2, borderWidth: 2 },
}
/**
 * Replaces the border of either size: a large box goes from radius 4 and width 1 to 2 and 2, while
 * a small one already has these values.
 */
const solid = { borderRadius: 2, borderWidth: 2 }

export function CheckBox({
  size,
  checkedColor = colours.brand.base.value,
  solidBorder = false,
  ...props
}: CheckBoxProps) {
  const { checked = false, disabled = false } = props
  // Anything but 'sm', a missing size included, gives the large box.
  const { side, tick, ...border } = looks[size === 'sm' ? 'sm' : 'lg']
  return (
    <CheckBoxRow
      {...props}
      paddingRight="lg"
      box={
        <View
          center
          testID="checkbox-tick"
          hitSlop={10}
          width={side}
          height={side}
          zIndex={2}
          style={{
            ...(solidBorder ? solid : border),
            ...boxColours(checked, disabled, checkedColor),
            opacity: checked && disabled ? 0.5 : 1,
          }}
        >
          {checked ? (
            <Icon
              name="TickFill"
              width={tick}
              height={tick}
              color={colours.neutral.snow.value}
              testID="checkbox-tick-icon"
            />
          ) : null}
        </View>
      }
    />
  )
}

/**
 * Being disabled outranks the rest. A disabled box has a smoke border, and when ticked it is
 * filled with the brand colour instead of `checkedColor`. An unticked box is always transparent.
 */
function boxColours(checked: boolean, disabled: boolean, checkedColor: string) {
  const fill = disabled ? colours.brand.base.value : checkedColor
  const border = checked ? checkedColor : colours.brand.dark.value
  return {
    backgroundColor: checked ? fill : 'transparent',
    borderColor: disabled ? colours.neutral.smoke.value : border,
  }
}

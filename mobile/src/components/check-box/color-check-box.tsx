/*
 * Draws a round swatch in the given colour and passes it to CheckBoxRow for the label and the
 * pressing. A tick and a border mark the chosen one, and both change their colour for white, on
 * which a light tick would not show.
 */
import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { View } from '../view/view'
import { CheckBoxRow } from './parts/check-box-row'
import type { CheckBoxProps } from './types'

export type ColorCheckBoxProps = CheckBoxProps & { color?: string | undefined }

/** A tick box drawn as a round swatch. */
export function ColorCheckBox({ color = colours.neutral.snow.value, ...props }: ColorCheckBoxProps) {
  // Matches the word 'white' only. That swatch has its grey border ticked or not, while another
  // colour gets a border of 2 only when ticked.
  const white = color === 'white'
  return (
    <CheckBoxRow
      {...props}
      box={
        <View
          center
          testID="color-checkbox-tick"
          hitSlop={16}
          width={20}
          height={20}
          borderRadius={50}
          bgColor={color}
          borderColor={white ? colours.neutral.smoke.value : colours.neutral.snow.value}
          borderWidth={props.checked || white ? 2 : 0}
        >
          {props.checked ? (
            <Icon
              name="TickFill"
              width={9}
              height={9}
              color={white ? colours.brand.dark.value : colours.neutral.snow.value}
              testID="color-checkbox-tick-icon"
            />
          ) : null}
        </View>
      }
    />
  )
}

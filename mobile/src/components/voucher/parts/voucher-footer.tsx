import { Pressable } from 'react-native'

import { colours } from '../../../tokens/colours'
import { PressMargin } from '../../../utilities/press-margin'
import { CheckBox } from '../../check-box/check-box'
import { Text } from '../../text/text'
import type { VoucherProps } from '../types'

export type VoucherFooterProps = Pick<
  VoucherProps,
  | 'showApply'
  | 'isUsable'
  | 'validIn'
  | 'validity'
  | 'buttonText'
  | 'onButtonPress'
  | 'onTermsAndConditionsPress'
>

type ApplyProps = { applied: boolean; onApply: () => void; terms: string }

const slop = { top: 12, bottom: 12, left: 8, right: 8 }

/** What can be done with a voucher. */
export function VoucherFooter({
  showApply,
  isUsable,
  validIn,
  validity,
  buttonText,
  onButtonPress,
  onTermsAndConditionsPress,
  applied,
  onApply,
  terms,
}: VoucherFooterProps & ApplyProps) {
  if (showApply)
    return (
      <>
        <CheckBox
          variant="caption"
          solidBorder
          label="Apply"
          accessibilityLabel="apply voucher"
          checked={applied}
          // One that was applied can still be taken back.
          disabled={!isUsable && !applied}
          onPress={onApply}
        />
        <Pressable
          accessibilityRole="link"
          accessibilityLabel="Terms and conditions"
          hitSlop={slop}
          onPress={() => onTermsAndConditionsPress?.()}
          testID="terms-and-conditions-button"
        >
          <PressMargin slop={slop} />
          <Text variant="legal" underline color={colours.brand.dark.value} maxFontSizeMultiplier={1.1}>
            {terms}
          </Text>
        </Pressable>
      </>
    )
  if (!isUsable)
    return (
      <Text variant="caption" maxFontSizeMultiplier={1.1} color={colours.neutral.charcoal.value}>
        {validity}
      </Text>
    )
  return (
    <>
      <Pressable accessibilityRole="button" hitSlop={slop} onPress={() => onButtonPress?.()}>
        <PressMargin slop={slop} />
        <Text variant="caption" bold underline maxFontSizeMultiplier={1.1}>
          {buttonText}
        </Text>
      </Pressable>
      <Text variant="legal" numberOfLines={1} maxFontSizeMultiplier={1.1} style={{ flexShrink: 1 }}>
        {validIn}
      </Text>
    </>
  )
}

import type { IconName } from '../icon/icon'
import { usePhoneNumber } from './hooks/use-phone-number'
import { PhoneNumberInText, type PhoneNumberInTextProps } from './phone-number-in-text'
import { PhoneNumberWithIcon } from './phone-number-with-icon'

export type PhoneNumberProps = Omit<PhoneNumberInTextProps, 'a11yLabel' | 'handleOnPress'> & {
  /** Stands before the number, which is then underlined in any case. */
  icon?: IconName | undefined
  translationStrings: { callAccessibilityLabel: string }
}

/** A number that is called by a press. */
export function PhoneNumber({ icon, underline, translationStrings, ...number }: PhoneNumberProps) {
  const { handleOnPress } = usePhoneNumber(number)
  const shared = { ...number, handleOnPress, a11yLabel: translationStrings.callAccessibilityLabel }
  return icon ? (
    <PhoneNumberWithIcon {...shared} icon={icon} />
  ) : (
    <PhoneNumberInText {...shared} underline={underline} />
  )
}

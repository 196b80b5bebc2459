import { Icon, type IconName } from '../icon/icon'
import { View } from '../view/view'
import { PhoneNumberInText, type PhoneNumberInTextProps } from './phone-number-in-text'

export type PhoneNumberWithIconProps = Omit<PhoneNumberInTextProps, 'underline'> & { icon: IconName }

export const PhoneNumberWithIcon = ({
  icon,
  testID = 'phone-number-with-icon',
  ...number
}: PhoneNumberWithIconProps) => (
  <View row centerV gap="md">
    <Icon name={icon} width={18} height={18} testID={`${testID}-icon`} />
    <PhoneNumberInText {...number} testID={testID} />
  </View>
)

import { Text, type TextVariant } from '../text/text'

export type PhoneNumberInTextProps = {
  phoneNumber: string
  a11yLabel: string
  handleOnPress: () => void
  bold?: boolean | undefined
  underline?: boolean | undefined
  variant?: TextVariant | undefined
  testID?: string | undefined
}

/** A number to call, alone or inside a sentence. */
export const PhoneNumberInText = ({
  phoneNumber,
  a11yLabel,
  handleOnPress,
  bold = false,
  underline = true,
  variant = 'caption',
  testID = 'phone-number-in-text',
}: PhoneNumberInTextProps) => (
  <Text
    variant={variant}
    bold={bold}
    underline={underline}
    accessibilityRole="link"
    accessibilityLabel={a11yLabel}
    onPress={handleOnPress}
    testID={testID}
  >
    {phoneNumber}
  </Text>
)

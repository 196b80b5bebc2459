import { useWindowDimensions } from 'react-native'

import { binValidator, type CardScheme } from '../../utilities/card-schemes'
import { TextInput } from '../text-input/text-input'
import type { TextInputProps } from '../text-input/types'

export type CreditCardTextInputProps = Omit<TextInputProps, 'ref'> & {
  translationStrings: { label: string }
  /** Runs on every edit, also when the scheme stayed the same. */
  onCreditCardDetection?: ((scheme: CardScheme | undefined) => void) | undefined
}

/** A card-number field that shows the mark of the card's scheme. Its owner groups and limits the digits. */
export function CreditCardTextInput({
  translationStrings,
  onChangeText,
  onCreditCardDetection,
  ...props
}: CreditCardTextInputProps) {
  const window = useWindowDimensions()
  return (
    <TextInput
      label={translationStrings.label}
      onChangeText={(text) => {
        onChangeText(text)
        onCreditCardDetection?.(binValidator(text))
      }}
      rightIconName={binValidator(props.value ?? '')}
      // Beside the larger mark, the narrowest phones have no room for the last digit.
      rightIconProps={{ width: window.width < 340 ? 24 : 38 }}
      {...props}
    />
  )
}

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
  return (
    <TextInput
      label={translationStrings.label}
      onChangeText={(text) => {
        onChangeText(text)
        onCreditCardDetection?.(binValidator(text))
      }}
      rightIconName={binValidator(props.value ?? '')}
      rightIconProps={{ width: 38 }}
      {...props}
    />
  )
}

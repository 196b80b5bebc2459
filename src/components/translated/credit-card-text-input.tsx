/*
 * Labels the library's card number field in the user's language, unless the caller passes
 * `translationStrings` of its own.
 */
import { useTranslation } from '@/i18n/use-translation'
import { CreditCardTextInput as Base, type CreditCardTextInputProps } from 'pellory'

import type { Translated } from './translated'

export function CreditCardTextInput(props: Translated<CreditCardTextInputProps>) {
  const { t } = useTranslation()
  return <Base translationStrings={{ label: t('CreditCardForm.cardNumber') }} {...props} />
}

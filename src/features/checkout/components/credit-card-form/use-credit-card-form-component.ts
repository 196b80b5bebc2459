import { useFormContext, useWatch } from 'react-hook-form'

import { binValidator } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { updateCardNumberValue, updateExpiryValue } from './card-format'
import type { CardValues } from './use-credit-card-form'

export const useCreditCardFormComponent = () => {
  const { t } = useTranslation()
  const { control } = useFormContext<CardValues>()
  const cardNumber = useWatch({ control, name: 'cardNumber' }) as string | undefined
  // The form keeps its number while these fields are away, so the scheme is read from there.
  const cardType = binValidator(cardNumber ?? '')
  return {
    t,
    control,
    cardType,
    updateCardNumberValue,
    updateExpiryValue,
    securityCodeAdvice: t(
      cardType === 'AmericanExpress'
        ? 'CreditCardForm.fourDigitCVVMessage'
        : 'CreditCardForm.threeDigitCVVMessage',
    ),
  }
}

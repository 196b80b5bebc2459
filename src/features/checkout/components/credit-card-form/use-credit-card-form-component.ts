import { useState } from 'react'
import { useFormContext } from 'react-hook-form'

import type { CardScheme } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { updateCardNumberValue, updateExpiryValue } from './card-format'
import type { CardValues } from './use-credit-card-form'

export const useCreditCardFormComponent = () => {
  const { t } = useTranslation()
  const { control } = useFormContext<CardValues>()
  const [cardType, setCardType] = useState<CardScheme>()
  return {
    t,
    control,
    cardType,
    handleCreditCardDetection: setCardType,
    updateCardNumberValue,
    updateExpiryValue,
    securityCodeAdvice: t(
      cardType === 'AmericanExpress'
        ? 'CreditCardForm.fourDigitCVVMessage'
        : 'CreditCardForm.threeDigitCVVMessage',
    ),
  }
}

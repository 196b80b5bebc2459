import { useFormContext, useWatch } from 'react-hook-form'

import { binValidator } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useCompared } from '@/validation/use-compared'

import { updateCardNumberValue, updateExpiryValue, updateSecurityCode } from './card-format'
import type { CardValues } from './use-credit-card-form'

export const useCreditCardFormComponent = () => {
  const { t } = useTranslation()
  const { control } = useFormContext<CardValues>()
  useCompared<CardValues>('securityCode', ['cardNumber'])
  const cardNumber = useWatch({ control, name: 'cardNumber' }) as string | undefined
  // The form keeps its number while these fields are away, so the scheme is read from there.
  const cardType = binValidator(cardNumber ?? '')
  const isAmericanExpress = cardType === 'AmericanExpress'
  return {
    t,
    control,
    cardType,
    updateCardNumberValue,
    updateExpiryValue,
    // Typed before the number, it may be as long as any.
    updateSecurityCode: updateSecurityCode(cardType && !isAmericanExpress ? 3 : 4),
    securityCodeAdvice: t(
      isAmericanExpress ? 'CreditCardForm.fourDigitCVVMessage' : 'CreditCardForm.threeDigitCVVMessage',
    ),
  }
}

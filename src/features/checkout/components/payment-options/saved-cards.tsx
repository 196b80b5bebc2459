import { useState } from 'react'
import { Controller } from 'react-hook-form'

import { SavedPaymentCard, ShowMoreList } from '@/components/design-system'

import type { PaymentOptionsState } from './use-payment-options'

type SavedCardsProps = { options: PaymentOptionsState; hideCvvField: boolean }

/** The customer's cards, of which the chosen one asks for its security code. */
export function SavedCards({ options, hideCvvField }: SavedCardsProps) {
  const { chosenCard, savedCardForm, isFuturePrimary } = options
  // Only the first card shows at once, so that is where the chosen one stands when the list is opened.
  const [firstId] = useState(chosenCard?.cardId)
  const isFirst = ({ cardId }: { cardId: string }) => Number(cardId === firstId)
  return (
    <ShowMoreList
      isChosen={({ cardId }) => cardId === chosenCard?.cardId}
      data={[...options.paymentCards].sort((a, b) => isFirst(b) - isFirst(a))}
      renderItem={(card, index) => (
        <Controller
          control={savedCardForm.control}
          name="securityCode"
          render={({ field, fieldState }) => (
            <SavedPaymentCard
              cardDetails={card}
              selected={card.cardId === chosenCard?.cardId}
              onSelect={options.selectCard}
              hideRightIcon
              hideCvvField={hideCvvField}
              securityCodeValue={field.value ?? ''}
              onSecurityCodeChange={field.onChange}
              onBlur={field.onBlur}
              error={fieldState.error?.message}
              saveAsPrimary={isFuturePrimary}
              onSaveAsPrimaryToggle={options.toggleFuturePrimary}
              testID={`payment-card-${index}`}
            />
          )}
        />
      )}
    />
  )
}

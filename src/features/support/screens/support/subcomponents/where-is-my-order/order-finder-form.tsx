import { useRef } from 'react'
import { useFormContext } from 'react-hook-form'
import type { TextInputInstance } from 'react-native'

import { autofill } from '@/components/controlled-input/autofill'
import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Button, Stack } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { OrderFinderValues } from './use-order-finder-form'

type OrderFinderFormProps = { onSubmit: () => void; isLoading: boolean }

export function OrderFinderForm({ onSubmit, isLoading }: OrderFinderFormProps) {
  const { t } = useTranslation()
  const { control } = useFormContext<OrderFinderValues>()
  const orderId = useRef<TextInputInstance>(null)
  const submit = () => {
    if (!isLoading) onSubmit()
  }
  return (
    <Stack spacing="lg">
      <ControlledInput
        {...autofill.email}
        control={control}
        fieldName="emailAddress"
        label={t('Forms.OrderFinder.Email.label')}
        required
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        // The form's own way waits a moment, and the number typed by then would land here.
        onSubmitEditing={() => orderId.current?.focus()}
        testID="order-finder-email-input"
      />
      <ControlledInput
        ref={orderId}
        control={control}
        fieldName="orderId"
        label={t('Forms.OrderFinder.OrderId.label')}
        required
        keyboardType="number-pad"
        returnKeyType="done"
        textContentType="none"
        autoComplete="off"
        onSubmitEditing={submit}
        testID="order-finder-order-id-input"
      />
      <Button
        label={t('Forms.OrderFinder.Button.label')}
        loading={isLoading}
        onPress={submit}
        testID="order-finder-submit-button"
      />
    </Stack>
  )
}

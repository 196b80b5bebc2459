import { Controller } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { CreditCardTextInput, Stack, View } from '@/components/design-system'

import { useCreditCardFormComponent } from './use-credit-card-form-component'

const numeric = { required: true, keyboardType: 'number-pad', returnKeyType: 'done' } as const

/** Two fields share a row as long as each has room for its label and the mark of an error. */
const besideTheOther = (leastWidth: number) => ({ flexGrow: 1, flexBasis: leastWidth })

/** The fields of a new card, within the form that keeps them. */
export function CreditCardForm({ hideCvvField = false }: { hideCvvField?: boolean }) {
  const { t, control, cardType, ...card } = useCreditCardFormComponent()
  const isAmericanExpress = cardType === 'AmericanExpress'
  return (
    <Stack spacing="lg" testID="credit-card-form-container">
      <ControlledInput
        control={control}
        fieldName="nameOnCard"
        required
        label={t('CreditCardForm.nameOnCard')}
        autoComplete="cc-name"
        maxLength={24}
      />
      <Controller
        control={control}
        name="cardNumber"
        render={({ field, fieldState }) => (
          <CreditCardTextInput
            {...numeric}
            autoComplete="cc-number"
            textContentType="creditCardNumber"
            maxLength={isAmericanExpress ? 17 : 19}
            value={card.updateCardNumberValue(field.value)}
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            error={fieldState.error?.message}
          />
        )}
      />
      <View row wrap fullWidth columnGap="md" rowGap="lg">
        <View style={besideTheOther(160)}>
          <ControlledInput
            {...numeric}
            control={control}
            fieldName="expiry"
            label={t('CreditCardForm.expiry')}
            autoComplete="cc-exp"
            maxLength={5}
            updateValue={card.updateExpiryValue}
          />
        </View>
        <View style={besideTheOther(146)}>
          {hideCvvField ? null : (
            <ControlledInput
              {...numeric}
              control={control}
              fieldName="securityCode"
              label={t('CreditCardForm.securityCode')}
              autoComplete="cc-csc"
              maxLength={isAmericanExpress ? 4 : 3}
              supportingText={card.securityCodeAdvice}
              onSubmitEditing={() => Keyboard.dismiss()}
            />
          )}
        </View>
      </View>
    </Stack>
  )
}

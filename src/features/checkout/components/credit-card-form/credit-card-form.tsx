import { Keyboard } from 'react-native'

import { autofill } from '@/components/controlled-input/autofill'
import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { CreditCardTextInput, Stack, View } from '@/components/design-system'

import { useCreditCardFormComponent } from './use-credit-card-form-component'

const numeric = { required: true, keyboardType: 'number-pad', returnKeyType: 'done' } as const

/** Two fields share a row as long as each has room for its label and the mark of an error. */
const besideTheOther = (leastWidth: number) => ({ flexGrow: 1, flexBasis: leastWidth })

/** The fields of a new card, within the form that keeps them. */
export function CreditCardForm({ hideCvvField = false }: { hideCvvField?: boolean }) {
  const { t, control, ...card } = useCreditCardFormComponent()
  return (
    <Stack spacing="lg" testID="credit-card-form-container">
      <ControlledInput
        {...autofill.nameOnCard}
        control={control}
        fieldName="nameOnCard"
        required
        label={t('CreditCardForm.nameOnCard')}
        maxLength={24}
      />
      <ControlledInput
        {...numeric}
        Input={CreditCardTextInput}
        control={control}
        fieldName="cardNumber"
        autoComplete="cc-number"
        textContentType="creditCardNumber"
        updateValue={card.updateCardNumberValue}
      />
      <View row wrap fullWidth columnGap="md" rowGap="lg">
        <View style={besideTheOther(160)}>
          <ControlledInput
            {...numeric}
            control={control}
            fieldName="expiry"
            label={t('CreditCardForm.expiry')}
            autoComplete="cc-exp"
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
              updateValue={card.updateSecurityCode}
              supportingText={card.securityCodeAdvice}
              onSubmitEditing={() => Keyboard.dismiss()}
            />
          )}
        </View>
      </View>
    </Stack>
  )
}

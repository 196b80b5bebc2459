import { useController, useFormContext, useWatch } from 'react-hook-form'

import { createFieldRefs, focusNextInput } from '@/components/controlled-input/field-refs'
import { colours, Icon, PasswordInput, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { checkPasswordValidity, textInputRules } from '@/validation/password'
import { useCompared } from '@/validation/use-compared'

import type { SignupFormValues } from './use-signup-form'

const passwordInputFieldsRefs = createFieldRefs(['password', 'confirmPassword'])
const [passwordRef, confirmationRef] = passwordInputFieldsRefs
const white = { backgroundColor: colours.neutral.white.value }

/** A new password, typed twice, and whether it keeps the rules. */
export function PasswordInputs() {
  const { t } = useTranslation()
  const { control } = useFormContext<SignupFormValues>()
  const password = useController({ control, name: 'password' })
  const confirmation = useController({ control, name: 'confirmPassword' })
  useCompared<SignupFormValues>('confirmPassword', ['password'])
  return (
    <Stack spacing="lg">
      <PasswordInput
        required
        containerTestID="create-password-container"
        label={t('Forms.PasswordInputs.choosePasswordLabel')}
        autoComplete="new-password"
        textContentType="newPassword"
        importantForAutofill="yes"
        passwordRules={textInputRules}
        maxLength={64}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => focusNextInput(passwordInputFieldsRefs, 0)}
        inputContainerStyle={white}
        value={password.field.value}
        onChangeText={password.field.onChange}
        onBlur={password.field.onBlur}
        error={password.fieldState.error?.message}
        ref={(input) => {
          password.field.ref(input)
          if (passwordRef) passwordRef.current = input
        }}
      />
      <View testID="register-confirm-password">
        <PasswordInput
          required
          label={t('Forms.PasswordInputs.confirmPasswordLabel')}
          // The same as above: a password manager then fills in both.
          autoComplete="new-password"
          importantForAutofill="yes"
          inputContainerStyle={white}
          value={confirmation.field.value}
          onChangeText={confirmation.field.onChange}
          onBlur={confirmation.field.onBlur}
          error={confirmation.fieldState.error?.message}
          ref={(input) => {
            confirmation.field.ref(input)
            if (confirmationRef) confirmationRef.current = input
          }}
        />
      </View>
      <PasswordRules />
    </Stack>
  )
}

const rules = [
  { key: 'min-length', text: 'passwordValidationRule1', check: 'isMinLength' },
  { key: 'mixed-case', text: 'passwordValidationRule2', check: 'isMixedCase' },
  { key: 'alpha-numeric', text: 'passwordValidationRule3', check: 'isAlphaNumeric' },
] as const

function PasswordRules() {
  const { t } = useTranslation()
  const { control } = useFormContext<SignupFormValues>()
  const validity = checkPasswordValidity(useWatch({ control, name: 'password' }))
  return (
    <Stack spacing="sm">
      {rules.map(({ key, text, check }) => (
        <View key={key} row centerV gap="sm">
          <Icon
            name={validity[check] ? 'TickFill' : 'CrossFill'}
            width={14}
            height={14}
            color={validity[check] ? colours.brand.base.value : colours.neutral.black.value}
            testID={`${validity[check] ? 'tick' : 'cross'}-icon-${key}`}
          />
          <Text variant="caption" style={{ flex: 1 }}>
            {t(`Forms.PasswordInputs.${text}`)}
          </Text>
        </View>
      ))}
    </Stack>
  )
}

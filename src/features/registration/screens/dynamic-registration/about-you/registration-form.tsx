import type { ReactNode } from 'react'
import { useFormContext } from 'react-hook-form'
import { TextInput, type LayoutChangeEvent } from 'react-native'

import { Button, Stack, Text, View } from '@/components/design-system'
import { AddressFormWithLookup } from '@/features/customer/components/address-form/address-form-with-lookup'
import { PersonalDetailsForm } from '@/features/customer/components/personal-details-form/personal-details-form'
import type { PersonalDetailsValues } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useTranslation } from '@/i18n/use-translation'

import { PasswordInputs } from './password-inputs'
import { TermsAndConditionsInput } from './terms-and-conditions-input'

type RegistrationFormProps = {
  onSubmit: () => void
  isLoading: boolean
  onOptionsShow: (event: LayoutChangeEvent) => void
}

function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Stack spacing="lg">
      <Text variant="subheading" medium accessibilityRole="header">
        {title}
      </Text>
      {children}
    </Stack>
  )
}

/** Stands inside the provider of the sign-up form. */
export function RegistrationForm({ onSubmit, isLoading, onOptionsShow }: RegistrationFormProps) {
  const { t } = useTranslation()
  const { control } = useFormContext<PersonalDetailsValues>()
  return (
    <Stack spacing="mega">
      <Group title={t('Registration.AboutYou.PersonalDetails.title')}>
        <PersonalDetailsForm control={control} showEmailField emailFieldDisabled={false} />
      </Group>
      <Group title={t('Registration.AboutYou.Address.title')}>
        <AddressFormWithLookup checkboxMode="hidden" onOptionsShow={onOptionsShow} />
      </Group>
      <Group title={t('Registration.AboutYou.Password.title')}>
        <View>
          {/* Takes what a phone fills into the field before a password, or the town would become a user name. */}
          <TextInput
            aria-hidden
            tabIndex={-1}
            autoComplete="off"
            autoCorrect={false}
            spellCheck={false}
            textContentType="none"
            style={{ position: 'absolute', width: 1, height: 1, padding: 0, borderWidth: 0 }}
          />
          <PasswordInputs />
        </View>
      </Group>
      <TermsAndConditionsInput />
      <Button
        label={t('Registration.AboutYou.CreateAccountButton.label')}
        loading={isLoading}
        onPress={onSubmit}
        testID="register-create-account-button"
      />
    </Stack>
  )
}

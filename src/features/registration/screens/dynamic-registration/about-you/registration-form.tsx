import type { ReactNode } from 'react'
import { useFormContext } from 'react-hook-form'
import type { LayoutChangeEvent } from 'react-native'

import { Button, Stack, Text } from '@/components/design-system'
import { AddressFormWithLookup } from '@/features/checkout/components/address-form/address-form-with-lookup'
import { useTranslation } from '@/i18n/use-translation'

import { PersonalDetailsForm } from '../../../components/personal-details-form/personal-details-form'
import type { PersonalDetailsValues } from '../../../components/personal-details-form/use-personal-details-form'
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
        <PasswordInputs />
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

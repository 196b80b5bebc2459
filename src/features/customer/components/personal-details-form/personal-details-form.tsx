import type { Control } from 'react-hook-form'

import { autofill } from '@/components/controlled-input/autofill'
import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { createFieldRefs, focusNextInput } from '@/components/controlled-input/field-refs'
import { Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { ungrouped } from '@/validation/ungrouped'

import type { PersonalDetailsValues } from './use-personal-details-form'

type PersonalDetailsFormProps = {
  control: Control<PersonalDetailsValues>
  showHeaderText?: boolean | undefined
  showFirstNameField?: boolean | undefined
  showLastNameField?: boolean | undefined
  mobileSupportText?: string | undefined
  showEmailField?: boolean | undefined
  emailFieldDisabled?: boolean | undefined
}

const personalDetailsFieldRefs = createFieldRefs(['firstName', 'lastName', 'mobileNumber'])
const [firstNameRef, lastNameRef, mobileNumberRef] = personalDetailsFieldRefs

export const focusNextPersonalDetailsField = (position: number) =>
  focusNextInput(personalDetailsFieldRefs, position)

const nameField = {
  required: true,
  autoCapitalize: 'words',
  maxLength: 50,
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const

/** A person's name and mobile number and, where it's wanted, their e-mail address. */
export function PersonalDetailsForm({
  control,
  showHeaderText = false,
  showFirstNameField = true,
  showLastNameField = true,
  mobileSupportText,
  showEmailField = false,
  emailFieldDisabled = true,
}: PersonalDetailsFormProps) {
  const { t } = useTranslation()
  return (
    <Stack spacing="lg" testID="personal-details-form">
      {showHeaderText ? (
        <Text variant="subheading" medium role="heading">
          {t('Forms.PersonalDetails.header')}
        </Text>
      ) : null}
      {showFirstNameField ? (
        <ControlledInput
          {...nameField}
          {...autofill.firstName}
          control={control}
          fieldName="firstName"
          label={t('Forms.PersonalDetails.FirstName.label')}
          ref={firstNameRef}
          onSubmitEditing={() => focusNextPersonalDetailsField(0)}
        />
      ) : null}
      {showLastNameField ? (
        <ControlledInput
          {...nameField}
          {...autofill.lastName}
          control={control}
          fieldName="lastName"
          label={t('Forms.PersonalDetails.LastName.label')}
          ref={lastNameRef}
          onSubmitEditing={() => focusNextPersonalDetailsField(1)}
        />
      ) : null}
      <ControlledInput
        {...autofill.mobileNumber}
        required
        control={control}
        fieldName="mobileNumber"
        updateValue={ungrouped}
        label={t('Forms.PersonalDetails.MobileNumber.label')}
        supportingText={mobileSupportText}
        keyboardType="phone-pad"
        returnKeyType="done"
        ref={mobileNumberRef}
      />
      {showEmailField ? (
        <ControlledInput
          required
          control={control}
          fieldName="emailAddress"
          label={t('Forms.PersonalDetails.Email.label')}
          autoComplete="username"
          textContentType="username"
          importantForAutofill="yes"
          inputMode="email"
          disabled={emailFieldDisabled}
        />
      ) : null}
    </Stack>
  )
}

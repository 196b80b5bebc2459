import { type Control, FormProvider, useController, useWatch } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Button, CheckBox, Stack, Text } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { PetAgeInput } from './pet-age-input'
import { PetBreedInput } from './pet-breed-input'
import type { PetFormValues } from './pet-form-schema'
import { PetTypeInput } from './pet-type-input'
import { usePetForm } from './use-pet-form'

type PetFormProps = {
  title: string
  submitButtonLabel: string
  /** Runs with values that passed every rule. */
  submitButtonOnPress: (values: PetFormValues) => Promise<void>
  isLoading: boolean
}

/** Who a pet is. */
export function PetForm({ title, submitButtonLabel, submitButtonOnPress, isLoading }: PetFormProps) {
  const { t } = useTranslation()
  const pet = usePetForm()
  const { control, handleSubmit } = pet.form
  const name = useWatch({ control, name: 'name' }).trim()
  return (
    <FormProvider {...pet.form}>
      <Stack spacing="mega" testID="pet-form">
        <Stack spacing="sm">
          <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          <Text textAlign="center">{t('AddPetProfile.subtitle')}</Text>
        </Stack>
        <Stack spacing="md">
          <Text>{t('PetProfiles.myPetsNameIs')}</Text>
          <ControlledInput
            required
            control={control}
            fieldName="name"
            label={t('PetProfiles.petsName')}
            autoCapitalize="words"
            autoComplete="off"
            maxLength={50}
            testID="pet-name-input"
          />
          <Text variant="legal" light testID="pet-name-input-helper">
            {t('PetProfiles.ifYouHaveMorePets')}
          </Text>
        </Stack>
        <PetTypeInput {...pet} name={name} />
        {pet.petType && pet.hasBreeds ? <PetBreedInput name={name} petType={pet.petType} /> : null}
        <PetAgeInput name={name} isAgeInYears={pet.isAgeInYears} onChange={pet.chooseAgeInYears} />
        {pet.isCatOrDog ? <PetRescueInput control={control} name={name} /> : null}
        <Button
          label={submitButtonLabel}
          loading={isLoading}
          onPress={() => void handleSubmit(submitButtonOnPress)().catch(logErrorToAppInsights)}
          testID="pet-form-submit-button"
        />
      </Stack>
    </FormProvider>
  )
}

function PetRescueInput({ control, name }: { control: Control<PetFormValues>; name: string }) {
  const { t } = useTranslation()
  const { field } = useController({ control, name: 'rescue' })
  const petName = name || t('PetProfiles.myPet')
  return (
    <Stack spacing="md">
      <Text>
        <Trans
          i18nKey="PetProfiles.isRescued"
          values={{ petName }}
          components={{ BoldText: <Text bold /> }}
        />
      </Text>
      <CheckBox
        variant="caption"
        checked={field.value}
        label={t('PetProfiles.rescueCheckboxLabel')}
        accessibilityLabel={t('PetProfiles.rescueCheckboxLabel')}
        onPress={() => field.onChange(!field.value)}
      />
    </Stack>
  )
}

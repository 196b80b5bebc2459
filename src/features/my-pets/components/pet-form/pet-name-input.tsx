/*
 * Asks for the pet's name between a lead-in and a helper text. It takes no props: the value lives
 * in the surrounding form under `name`, so a form provider must stand above it. Length is capped
 * at 50 characters in the input itself.
 */
import { useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Stack, Text } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'

export function PetNameInput() {
  const { t } = useTranslation()
  const { control } = useFormContext<PetFormValues>()
  return (
    <Stack spacing="md">
      <Text>{t('PetProfiles.myPetsNameIs')}</Text>
      <ControlledInput
        required
        control={control}
        fieldName="name"
        label={t('PetProfiles.petsName')}
        autoCapitalize="words"
        // A browser would offer the customer's own names.
        autoComplete="off"
        maxLength={50}
        testID="pet-name-input"
      />
      <Text variant="legal" light testID="pet-name-input-helper">
        {t('PetProfiles.ifYouHaveMorePets')}
      </Text>
    </Stack>
  )
}

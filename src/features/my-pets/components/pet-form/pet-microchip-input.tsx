/*
 * Asks for a pet's microchip number beneath a question that names the pet. The text lives in the
 * surrounding form as `microchipNumber`, so a form provider must stand above it, and `ungrouped`
 * goes to the input as its `updateValue`.
 */
import { useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Stack } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'
import { ungrouped } from '@/validation/ungrouped'

import { PetQuestion } from './pet-question'

export function PetMicrochipInput({ petName }: { petName: string }) {
  const { t } = useTranslation()
  const { control } = useFormContext<PetFormValues>()
  return (
    <Stack spacing="md">
      <PetQuestion i18nKey="PetProfiles.isMicrochipped" petName={petName} />
      <ControlledInput
        control={control}
        fieldName="microchipNumber"
        updateValue={ungrouped}
        label={t('PetProfiles.microchipNumber')}
        autoCorrect={false}
        returnKeyType="done"
      />
    </Stack>
  )
}

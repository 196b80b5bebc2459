/*
 * Asks whether the pet is a rescue, with one checkbox. The checkbox knows nothing of the form, so
 * `useController` links the two: the stored `rescue` value decides the tick, and a press writes
 * its opposite.
 */
import { useController, useFormContext } from 'react-hook-form'

import { CheckBox, colours, Stack } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'

import { PetQuestion } from './pet-question'

export function PetRescueInput({ petName }: { petName: string }) {
  const { t } = useTranslation()
  const { control } = useFormContext<PetFormValues>()
  // Unset counts as unticked, and the first press turns undefined into true.
  const { field } = useController({ control, name: 'rescue' })
  return (
    <Stack
      spacing="md"
      padding="lg"
      borderRadius={8}
      bgColor={colours.flavours['off-white'].value}
      testID="pet-rescue-wrapper"
    >
      <PetQuestion i18nKey="PetProfiles.isRescued" petName={petName} />
      <CheckBox
        size="sm"
        variant="caption"
        checked={field.value === true}
        label={t('PetProfiles.rescueCheckboxLabel')}
        accessibilityLabel={t('PetProfiles.rescueCheckboxLabel')}
        onPress={() => field.onChange(!field.value)}
      />
    </Stack>
  )
}

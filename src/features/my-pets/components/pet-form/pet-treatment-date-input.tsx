/*
 * Asks for the month and year of a treatment, or lets the customer tick a box instead. What is
 * typed loses its non-digits on the way into the form, and six digits get their slash: 062024
 * becomes 06/2024, while 0620 stays as it is. The tick is the form's `isFirstTreatment`; it
 * disables the date field but leaves the text in it.
 */
import { useController, useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { CheckBox, Stack, Text, View } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { i18n } from '@/i18n/i18n'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { useCompared } from '@/validation/use-compared'

/** Six digits become a month and its year. */
const asMonthAndYear = (text: string) => text.replace(/\D/g, '').replace(/^(\d{2})(\d{4}).*/, '$1/$2')

/**
 * The label still holds its Bold tags: the checkbox renders them through `Trans`, and its
 * accessibility label strips them so that they aren't read out.
 */
const checkboxText = (petName: string) => {
  const key = petName ? 'checkboxLabelWithName' : 'checkboxLabel'
  return i18n.t(`CreateHealthPlan.PetProfile.PetTreatment.${key}`, { petName })
}

export function PetTreatmentDateInput({ petName }: { petName: string }) {
  const { t } = useTranslation()
  const { control, clearErrors } = useFormContext<PetFormValues>()
  const { field } = useController({ control, name: 'isFirstTreatment' })
  // Whether this date is valid depends on the pet's age too, which may be told in either of these
  // two fields.
  useCompared<PetFormValues>('treatmentDate', ['dateOfBirth', 'approximatePetAge'])
  const isFirst = field.value === true
  const label = checkboxText(petName)
  // Runs for ticking and unticking alike, so the date's error goes either way.
  const tick = () => {
    field.onChange(!isFirst)
    // No date is asked for any more.
    clearErrors('treatmentDate')
  }
  return (
    <Stack spacing="md">
      <Text>{t('CreateHealthPlan.PetProfile.PetTreatment.title')}</Text>
      <View width={220}>
        <ControlledInput
          control={control}
          fieldName="treatmentDate"
          updateValue={asMonthAndYear}
          label={t('CreateHealthPlan.PetProfile.PetTreatment.label')}
          keyboardType="numbers-and-punctuation"
          returnKeyType="done"
          disabled={isFirst}
          testID="pet-treatment-date-input"
        />
      </View>
      <CheckBox
        checked={isFirst}
        label={
          <Text variant="caption">
            <Trans components={{ Bold: <Text variant="caption" bold /> }}>{label}</Trans>
          </Text>
        }
        accessibilityLabel={label.replace(/<\/?Bold>/g, '')}
        onPress={tick}
      />
    </Stack>
  )
}

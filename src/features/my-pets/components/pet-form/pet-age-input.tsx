import { format } from 'date-fns/format'
import { useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { DateOfBirthPicker, Stack, Tabs, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { PetFormValues } from './pet-form-schema'

type PetAgeInputProps = { name: string; isAgeInYears: boolean; onChange: (inYears: boolean) => void }

/** A pet's age, by its birthday or as a guess. */
export function PetAgeInput({ name, isAgeInYears, onChange }: PetAgeInputProps) {
  const { t } = useTranslation()
  const { control } = useFormContext<PetFormValues>()
  const tabs = [
    { id: 'date', label: t('PetProfiles.dateofBirth') },
    { id: 'years', label: t('PetProfiles.ageInYears') },
  ]
  return (
    <Stack spacing="md">
      <Text>{t('PetProfiles.petAge', { petName: name || t('PetProfiles.myPet') })}</Text>
      <Tabs
        options={tabs}
        selectedTab={isAgeInYears ? 'years' : 'date'}
        onTabPress={(id) => onChange(id === 'years')}
        accessibilityLabel={t('PetProfiles.a11y.tabs')}
      />
      {isAgeInYears ? (
        <View row style={{ gap: 16 }}>
          {(['years', 'months'] as const).map((unit) => (
            <View key={unit} flex>
              <ControlledInput
                required
                control={control}
                fieldName={unit}
                label={t(`PetProfiles.ageInYearsPicker.${unit}`)}
                keyboardType="number-pad"
                maxLength={2}
              />
            </View>
          ))}
        </View>
      ) : (
        <BirthdayInput />
      )}
    </Stack>
  )
}

function BirthdayInput() {
  const { control } = useFormContext<PetFormValues>()
  const { field, fieldState } = useController({ control, name: 'dateOfBirth' })
  const [today] = useState(() => new Date())
  return (
    <DateOfBirthPicker
      // Without its hour, which would move the day for a customer abroad.
      date={field.value ? new Date(field.value.slice(0, 19)) : undefined}
      maximumDate={today}
      onChange={(date) => field.onChange(`${format(date, 'yyyy-MM-dd')}T00:00:00.000Z`)}
      error={fieldState.error?.message}
    />
  )
}

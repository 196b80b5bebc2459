import { startOfDay } from 'date-fns/startOfDay'
import { subYears } from 'date-fns/subYears'
import { useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { DateOfBirthPicker, IconButton, Stack, Tabs, Text, View } from '@/components/design-system'
import { asDateOfBirth, birthdayOf } from '@/features/my-pets/pet-age'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'
import { useCompared } from '@/validation/use-compared'

import { usePressedField } from './pet-form-page'

type PetAgeInputProps = {
  name: string
  isCatOrDog: boolean
  isAgeInYears: boolean
  onChange: (inYears: boolean) => void
}

/** A pet's age, by its birthday or as a guess. */
export function PetAgeInput({ name, isCatOrDog, isAgeInYears, onChange }: PetAgeInputProps) {
  const { t } = useTranslation()
  const { control } = useFormContext<PetFormValues>()
  useCompared<PetFormValues>('approximatePetAge.months', ['approximatePetAge.years'])
  const petName = name || t('PetProfiles.myPet')
  const explain = () =>
    openSheet('nested-text-sheet', {
      payload: {
        title: t('PetProfiles.petAge', { petName }),
        textContent: t('PetProfiles.howOldNestedText'),
      },
    })
  return (
    <Stack spacing="md" testID="pet-age-step-screen">
      <View row centerV minHeight={48}>
        <Text testID="pet-age-how-old-text" style={{ flexShrink: 1 }}>
          {t('PetProfiles.howOldIs')} <Text bold>{petName}:</Text>
        </Text>
        {isCatOrDog && name ? (
          <IconButton
            variant="ghost"
            iconName="InfoOutline"
            iconProps={{ width: 20, height: 20 }}
            accessibilityLabel={t('PetProfiles.howOldIsLabel', { name })}
            accessibilityHint={t('PetProfiles.howOldIsHint', { name })}
            onPress={explain}
          />
        ) : null}
      </View>
      <Tabs
        options={[
          { id: 'date', label: t('PetProfiles.dateofBirth') },
          { id: 'years', label: t('PetProfiles.ageInYears') },
        ]}
        selectedTab={isAgeInYears ? 'years' : 'date'}
        onTabPress={(id) => onChange(id === 'years')}
        accessibilityLabel={t('PetProfiles.a11y.tabs')}
      />
      {isAgeInYears ? (
        <View row gap="lg">
          {(['years', 'months'] as const).map((unit) => (
            <View key={unit} flex>
              <ControlledInput
                required
                control={control}
                fieldName={`approximatePetAge.${unit}`}
                label={t(`PetProfiles.ageInYearsPicker.${unit}`)}
                keyboardType="number-pad"
                returnKeyType="done"
                maxLength={2}
                errorTestId={`pet-age-picker-${unit}-error`}
              />
            </View>
          ))}
        </View>
      ) : (
        <BirthdayInput />
      )}
      <Text variant="legal" light>
        {t('PetProfiles.ageDisclaimer', { name: name || t('PetProfiles.yourPet') })}
      </Text>
    </Stack>
  )
}

function BirthdayInput() {
  const { control } = useFormContext<PetFormValues>()
  const { field, fieldState } = useController({ control, name: 'dateOfBirth' })
  const ref = usePressedField(field.ref)
  const [today] = useState(() => new Date())
  return (
    <DateOfBirthPicker
      ref={ref}
      date={field.value ? birthdayOf(field.value) : undefined}
      minimumDate={startOfDay(subYears(today, 25))}
      maximumDate={today}
      onChange={(date) => field.onChange(date ? asDateOfBirth(date) : '')}
      error={fieldState.error?.message}
    />
  )
}

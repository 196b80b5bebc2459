/*
 * Asks for the pet's weight and offers a sheet that explains how to weigh it. The text goes into
 * the surrounding form as `weight`, passing through `withOneDecimal`, which drops the last
 * character once there are two after the point: 16.15 becomes 16.1, while 16 and 16.1 stay.
 */
import { useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Icon, Stack, Text, View } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

import { PetQuestion } from './pet-question'

/** Typing ends at one decimal place. */
const withOneDecimal = (text: string) => (text.split('.')[1]?.length === 2 ? text.slice(0, -1) : text)

/**
 * The name is used for the question and the kind of pet for the sheet; the weight itself comes
 * from the form context, not from props.
 */
export function PetWeightInput({ petName, petType }: { petName: string; petType: string }) {
  const { t } = useTranslation()
  const { control } = useFormContext<PetFormValues>()
  // The sheet is opened by its name, so the kind of pet has to travel in the payload.
  const explain = () => openSheet('pet-weight-sheet', { payload: { petType } })
  return (
    <Stack spacing="md">
      <PetQuestion i18nKey="CreateHealthPlan.PetProfile.PetWeight.howMuchDoesWeigh" petName={petName} />
      <View width={220}>
        <ControlledInput
          control={control}
          fieldName="weight"
          updateValue={withOneDecimal}
          label={t('CreateHealthPlan.PetProfile.PetWeight.label')}
          keyboardType="decimal-pad"
          returnKeyType="done"
          testID="pet-weight-input"
        />
      </View>
      <View row centerV gap="sm">
        <Icon name="InfoOutline" width={16} height={16} />
        <Text variant="caption" underline accessibilityRole="button" onPress={explain}>
          {t('CreateHealthPlan.PetProfile.PetWeight.howToWeighMyPet')}
        </Text>
      </View>
    </Stack>
  )
}

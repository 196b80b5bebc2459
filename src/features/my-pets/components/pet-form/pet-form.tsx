import { FormProvider } from 'react-hook-form'

import { Button, Stack, Text } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import type { PetFormValues, PetImageRecord } from '@/features/my-pets/pet-form-values'
import { getPetType } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'

import { FilteredPetTypeInput } from './filtered-pet-type-input'
import { PetAgeInput } from './pet-age-input'
import { PetBreedInput } from './pet-breed-input'
import { PetImageInput } from './pet-image-input'
import { PetMicrochipInput } from './pet-microchip-input'
import { PetNameInput } from './pet-name-input'
import { PetRescueInput } from './pet-rescue-input'
import { PetTreatmentDateInput } from './pet-treatment-date-input'
import { PetWeightInput } from './pet-weight-input'
import { useComingPhoto } from './use-coming-photo'
import { usePetForm, type PetFormOptions } from './use-pet-form'

type PetFormProps = Omit<PetFormOptions, 'preloadedPetType'> & {
  title: string
  submitButtonLabel: string
  /** Runs with values that passed every rule; the button is busy until it has ended. */
  submitButtonOnPress: (values: PetFormValues) => unknown
  /** Shown until a photo is picked. */
  defaultPetImage?: PetImageRecord | undefined
  onRemoveDefaultImagePress?: () => void
}

/** The form for every pet, new or known. It sends nothing itself. */
export function PetForm({
  title,
  submitButtonLabel,
  submitButtonOnPress,
  defaultPetImage,
  onRemoveDefaultImagePress,
  ...options
}: PetFormProps) {
  const { t } = useTranslation()
  const { form, shape, name, typeId, petType, isCatOrDog, handleSubmit, ...pet } = usePetForm(options)
  const photo = useComingPhoto()
  const [submit, isSubmitting] = useOneAtATime(
    handleSubmit(async () => {
      await photo.hasCome()
      await form.handleSubmit(submitButtonOnPress)()
    }),
  )
  return (
    <FormProvider {...form}>
      <Stack spacing="mega" testID="pet-form">
        <Stack spacing="sm">
          <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          <Text textAlign="center">{t('AddPetProfile.subtitle')}</Text>
        </Stack>
        <PetNameInput />
        <FilteredPetTypeInput name={name} choosePetType={pet.choosePetType} />
        {shape.isBreedInputVisible && petType ? <PetBreedInput name={name} petType={petType} /> : null}
        <PetAgeInput
          name={name}
          isCatOrDog={isCatOrDog}
          isAgeInYears={shape.isAgeInYears}
          onChange={pet.chooseAgeInYears}
        />
        {shape.showsMicrochip ? <PetMicrochipInput petName={name} /> : null}
        {shape.showsWeight ? <PetWeightInput petName={name} petType={getPetType(typeId)} /> : null}
        {isCatOrDog && shape.isHealthPlan ? <PetTreatmentDateInput petName={name} /> : null}
        {isCatOrDog ? <PetRescueInput petName={name} /> : null}
        <PetImageInput
          name={name}
          petType={petType}
          onPick={photo.awaitPhoto}
          defaultPetImage={defaultPetImage}
          onRemoveDefaultImagePress={onRemoveDefaultImagePress}
        />
        <Button
          label={submitButtonLabel}
          loading={isSubmitting}
          onPress={() => void submit()}
          testID="pet-form-submit-button"
        />
      </Stack>
    </FormProvider>
  )
}

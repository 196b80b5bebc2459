import { FormProvider } from 'react-hook-form'

import {
  Alert,
  AlertWithButton,
  AnimatedView,
  animationStyles,
  Button,
  Stack,
} from '@/components/design-system'
import { Advice, PlanColumn } from '@/features/health-plan/components/plan-section'
import { FilteredPetTypeInput } from '@/features/my-pets/components/pet-form/filtered-pet-type-input'
import { PetAgeInput } from '@/features/my-pets/components/pet-form/pet-age-input'
import { PetBreedInput } from '@/features/my-pets/components/pet-form/pet-breed-input'
import { PetFormPage } from '@/features/my-pets/components/pet-form/pet-form-page'
import { PetNameInput } from '@/features/my-pets/components/pet-form/pet-name-input'
import { PetTreatmentDateInput } from '@/features/my-pets/components/pet-form/pet-treatment-date-input'
import { PetWeightInput } from '@/features/my-pets/components/pet-form/pet-weight-input'
import { useTranslation } from '@/i18n/use-translation'

import { usePetProfile, type NewPetStep } from './use-pet-profile'

/** Describes the pet that the plan is for. */
export function PetProfile(step: NewPetStep) {
  const { t } = useTranslation()
  const { pet, showPetAgeDisclaimer, hasErrors, goToError, submit, isBusy } = usePetProfile(step)
  const { petType } = step.params
  return (
    <PetFormPage verticalOffset={200} contentContainerStyle={{ flexGrow: 1 }}>
      <FormProvider {...pet.form}>
        <PlanColumn grows>
          <Stack spacing="mega" paddingTop="xxl" testID="pet-profile-container">
            <PetNameInput />
            <FilteredPetTypeInput
              name={pet.name}
              choosePetType={pet.choosePetType}
              preloadedPetType={petType}
            />
            {pet.shape.isBreedInputVisible && pet.petType ? (
              <PetBreedInput name={pet.name} petType={pet.petType} />
            ) : null}
            <PetAgeInput
              name={pet.name}
              isCatOrDog
              isAgeInYears={pet.shape.isAgeInYears}
              onChange={pet.chooseAgeInYears}
            />
            {showPetAgeDisclaimer ? (
              <AnimatedView {...animationStyles.fadeIn}>
                <Alert
                  theme="warning"
                  iconName="InfoOutline"
                  label={t('CreateHealthPlan.PetProfile.PetWeight.minimumAgeInfo')}
                />
              </AnimatedView>
            ) : null}
            <PetWeightInput petName={pet.name} petType={petType} />
            <PetTreatmentDateInput petName={pet.name} />
          </Stack>
        </PlanColumn>
      </FormProvider>
      <Advice
        title={t('CreateHealthPlan.PetProfile.AvatarSection.title')}
        caption={t('CreateHealthPlan.PetProfile.AvatarSection.description')}
      >
        {hasErrors ? (
          <AlertWithButton
            theme="error"
            iconName="WarningFill"
            label={t('HealthPlan.ProductDetails.generalError')}
            buttonLabel={t('HealthPlan.ProductDetails.generalErrorButton')}
            onPress={goToError}
            testID="health-plan-error-container"
          />
        ) : null}
        <Button label={t('Common.continue')} loading={isBusy} onPress={submit} />
      </Advice>
    </PetFormPage>
  )
}

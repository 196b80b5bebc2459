import { FormProvider } from 'react-hook-form'

import { Button, KeyboardScrollView, Stack } from '@/components/design-system'
import { PlanPetCard } from '@/features/health-plan/components/plan-pet-card'
import { Advice, PlanColumn } from '@/features/health-plan/components/plan-section'
import { PetTreatmentDateInput } from '@/features/my-pets/components/pet-form/pet-treatment-date-input'
import { PetWeightInput } from '@/features/my-pets/components/pet-form/pet-weight-input'
import { petAgeText } from '@/features/my-pets/pet-age'
import { getDogOrCatPetType } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'

import { useAdditionalPetDetails, type KnownPetStep } from './use-additional-pet-details'

/** What may have changed since the pet was saved. */
export function AdditionalPetDetails(step: KnownPetStep) {
  const { t } = useTranslation()
  const { form, submit, isBusy } = useAdditionalPetDetails(step)
  const { name = '', typeId, breed, weight = '' } = step.pet
  const petType = getDogOrCatPetType(typeId)
  return (
    <KeyboardScrollView
      verticalOffset={200}
      contentContainerStyle={{ flexGrow: 1 }}
      testID="confirm-pet-weight-container"
    >
      <FormProvider {...form}>
        <PlanColumn grows>
          <Stack spacing="mega" paddingTop="xxl">
            <PlanPetCard
              isFixed
              name={name}
              petType={petType}
              breed={breed?.name ?? ''}
              age={petAgeText(step.pet)}
              weight={weight}
            />
            <PetWeightInput petName={name} petType={petType} />
            <PetTreatmentDateInput petName={name} />
          </Stack>
        </PlanColumn>
      </FormProvider>
      <Advice
        title={t('CreateHealthPlan.ConfirmPetWeight.AvatarSection.title')}
        caption={t('CreateHealthPlan.ConfirmPetWeight.AvatarSection.description')}
      >
        <Button label={t('Common.next')} loading={isBusy} onPress={submit} />
      </Advice>
    </KeyboardScrollView>
  )
}

import { useFormState, useWatch } from 'react-hook-form'

import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useWeightCheck } from '@/features/health-plan/use-weight-check'
import { usePetForm } from '@/features/my-pets/components/pet-form/use-pet-form'
import { isTooYoungForTreatment } from '@/features/my-pets/pet-age'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import type { HealthPlanRouteParams } from '@/navigation/routes'

export type NewPetStep = {
  params: Extract<HealthPlanRouteParams, { petType: unknown }>
  onContinue: (values: PetFormValues) => unknown
}

export const usePetProfile = ({ params, onContinue }: NewPetStep) => {
  const pet = usePetForm({
    preloadedPetType: params.petType,
    acceptsPetWeight: true,
    hideMicrochip: true,
    isHealthPlan: true,
  })
  const { form, shape } = pet
  const suitsTreatment = useWeightCheck(params)
  const [approximatePetAge, dateOfBirth] = useWatch({
    control: form.control,
    name: ['approximatePetAge', 'dateOfBirth'],
  })
  const [submit, isBusy] = useOneAtATime(
    pet.handleSubmit((values) => (suitsTreatment(values) ? onContinue(values) : undefined)),
  )
  const { isSubmitted, isValid } = useFormState({ control: form.control })
  return {
    pet,
    showPetAgeDisclaimer: isTooYoungForTreatment(
      shape.isAgeInYears ? { approximatePetAge } : { dateOfBirth },
    ),
    hasErrors: isSubmitted && !isValid,
    goToError: () => void form.trigger(undefined, { shouldFocus: true }),
    submit: () => void submit(),
    isBusy,
  }
}

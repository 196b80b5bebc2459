import { useForm, type Resolver } from 'react-hook-form'
import { string } from 'yup'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useToast } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useWeightCheck } from '@/features/health-plan/use-weight-check'
import { treatmentFields, weightValidationRule } from '@/features/my-pets/pet-form-schema'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { gramsOf } from '@/features/my-pets/pet-weight'
import { useUpdatePetWeightMutation } from '@/features/my-pets/pets-api'
import { useTranslation } from '@/i18n/use-translation'
import type { HealthPlanRouteParams } from '@/navigation/routes'
import { formResolver } from '@/validation/schemas'

import type { StagedPet } from '../use-create-health-plan'

export type KnownPetStep = {
  params: HealthPlanRouteParams
  pet: StagedPet
  /** Gets the pet as it is today. */
  onContinue: (pet: StagedPet) => void
}

/** The birthday isn't asked for: the treatment is compared with it. */
const resolver = formResolver({
  ...treatmentFields,
  weight: weightValidationRule,
  dateOfBirth: string(),
}) as Resolver<PetFormValues>

export const useAdditionalPetDetails = ({ params, pet, onContinue }: KnownPetStep) => {
  const { t } = useTranslation()
  const toast = useToast()
  const isSignedIn = useIsSignedIn()
  const [updatePetWeight] = useUpdatePetWeightMutation()
  const suitsTreatment = useWeightCheck(params)
  const form = useForm<PetFormValues>({
    resolver,
    defaultValues: { weight: '', treatmentDate: '', isFirstTreatment: false, dateOfBirth: pet.dateOfBirth },
  })

  const saveWeight = async (weight: string | undefined) => {
    if (!isSignedIn || !pet.globalPetId || weight === pet.weight) return
    const { error } = await updatePetWeight({ globalPetId: pet.globalPetId, grams: gramsOf(weight) })
    if (error)
      toast.show({
        message: t('CreateHealthPlan.ConfirmPetWeight.Alert.updateWeightError'),
        variant: 'error',
      })
  }

  const [submit, isBusy] = useOneAtATime(
    form.handleSubmit(async (values) => {
      await saveWeight(values.weight)
      const today = { ...pet, ...values }
      if (suitsTreatment(today)) onContinue(today)
    }),
  )
  return { form, submit: () => void submit(), isBusy }
}

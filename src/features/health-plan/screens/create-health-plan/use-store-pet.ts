import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useToast } from '@/components/design-system'
import { useCreatePet } from '@/features/my-pets/components/pet-form/use-create-pet'
import { newPetRecord } from '@/features/my-pets/new-pet-record'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { gramsOf } from '@/features/my-pets/pet-weight'
import { useCreateTemporaryPetMutation } from '@/features/my-pets/temporary-pet-api'
import { useTranslation } from '@/i18n/use-translation'

/** Saves a new pet among the customer's own, or, for a guest, until they sign in. Nothing when that failed. */
export const useStorePet = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const isSignedIn = useIsSignedIn()
  const createPet = useCreatePet()
  const [createTemporaryPet] = useCreateTemporaryPetMutation()

  return async (values: PetFormValues) => {
    if (isSignedIn) {
      const pet = await createPet(values)
      if (pet && !pet.hasWeight)
        toast.show({
          message: t('CreateHealthPlan.ConfirmPetWeight.Alert.updateWeightError'),
          variant: 'error',
        })
      return pet
    }
    const { data } = await createTemporaryPet({
      ...newPetRecord(values),
      // A minute back, since the server refuses a moment that its own clock hasn't reached.
      dateWeightMeasured: new Date(Date.now() - 60_000).toISOString(),
      weightInGrams: gramsOf(values.weight),
      weightMeasuredBy: 'Customer',
    })
    return data
  }
}

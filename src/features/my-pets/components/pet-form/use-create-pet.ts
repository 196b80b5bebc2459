import { useToast } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { createPet } from '@/features/my-pets/save-pet'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

/** Saves a new pet, and says so when its photo couldn't be stored with it. */
export const useCreatePet = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  return async (values: PetFormValues) => {
    const pet = await dispatch(createPet(values))
    if (pet && !pet.hasPhoto) toast.show({ message: t('PetProfiles.photoError'), variant: 'error' })
    return pet
  }
}

/*
 * Creates a pet from the submitted form, notes its id in the customer state and ends the save with
 * a success message.
 */
import { useToast } from '@/components/design-system'
import { useEndSave } from '@/components/form-screen/use-end-save'
import { setCustomerRecentlyAddedPetId } from '@/features/customer/customer-slice'
import { useCreatePet } from '@/features/my-pets/components/pet-form/use-create-pet'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

export const useAddPetProfile = () => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const endSave = useEndSave()
  const createPet = useCreatePet()

  const onSubmit = async (values: PetFormValues) => {
    const pet = await createPet(values)
    // Returning here means that neither the id nor the success message is set when creation fails.
    if (!pet) return toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    // A pet may come back without an id. It still counts as created, but there is nothing to note.
    if (pet.globalPetId) dispatch(setCustomerRecentlyAddedPetId(pet.globalPetId))
    return endSave('success', t('Account.alerts.petProfileCreated'))
  }
  return { onSubmit }
}

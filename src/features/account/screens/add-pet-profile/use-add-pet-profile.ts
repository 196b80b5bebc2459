import { useNavigation } from '@react-navigation/native'

import { useToast } from '@/components/design-system'
import { setCustomerRecentlyAddedPetId } from '@/features/customer/customer-slice'
import { useAccountAlert } from '@/features/customer/use-account-alert'
import { useCreatePet } from '@/features/my-pets/components/pet-form/use-create-pet'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

export const useAddPetProfile = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const showAlert = useAccountAlert()
  const createPet = useCreatePet()

  const onSubmit = async (values: PetFormValues) => {
    const pet = await createPet(values)
    if (!pet) return toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    if (pet.globalPetId) dispatch(setCustomerRecentlyAddedPetId(pet.globalPetId))
    showAlert('success', t('Account.alerts.petProfileCreated'))
    // The customer may have gone on while the photo was on its way.
    if (navigation.isFocused()) navigation.goBack()
  }
  return { onSubmit }
}

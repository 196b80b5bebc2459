import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import type { CustomerPet } from '@/api/contract/customers'
import { useToast } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useAccountAlert } from '@/features/account/use-account-alert'
import { useGetPetTypesQuery } from '@/features/customer/account-api'
import { useGetPetImageQuery } from '@/features/customer/pets-api'
import { useGetHealthPlanSubscriptionsQuery } from '@/features/customer/subscriptions-api'
import { useOpenPlans } from '@/features/customer/use-open-plans'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { savedPetValues } from '@/features/my-pets/saved-pet-values'
import { activePlanOf } from '@/features/subscriptions/active-plan-of'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

import { savePet } from './save-pet'

export const useEditPetProfile = (pet: CustomerPet) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const confirm = useConfirm()
  const openPlans = useOpenPlans()
  const showAlert = useAccountAlert()
  const types = useGetPetTypesQuery()
  const image = useGetPetImageQuery(pet.globalPetId)
  const { data: plans } = useGetHealthPlanSubscriptionsQuery()
  const [isPhotoRemoved, setIsPhotoRemoved] = useState(false)

  const tellPlanNotSuitable = () =>
    confirm({
      id: 'plan-not-suitable',
      title: t('EditPetProfile.PlanNotSuitableModal.title'),
      body: t('EditPetProfile.PlanNotSuitableModal.body'),
      confirmLabel: t('EditPetProfile.PlanNotSuitableModal.button'),
      onConfirm: openPlans,
    })

  const onSubmit = async (values: PetFormValues) => {
    if (values.typeId !== pet.typeId && activePlanOf(plans, pet.globalPetId)) return tellPlanNotSuitable()
    const result = await dispatch(savePet(pet, values, isPhotoRemoved))
    if (result === 'planNotSuitable') return tellPlanNotSuitable()
    if (result === 'failed')
      return toast.show({ message: t('MyPetsLandingScreen.editPetError'), variant: 'error' })
    showAlert('success', t('Account.alerts.petProfileEdited'))
    if (navigation.isFocused()) navigation.goBack()
  }

  return {
    isLoading: types.isLoading || image.isLoading,
    defaultValues: savedPetValues(pet, types.data?.petTypes),
    defaultPetImage: image.data ?? undefined,
    onRemoveDefaultImagePress: () => setIsPhotoRemoved(true),
    onSubmit,
  }
}

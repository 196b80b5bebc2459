import { useState } from 'react'

import type { CustomerPet } from '@/api/contract/customers'
import { useToast } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useEndSave } from '@/components/form-screen/use-end-save'
import { savedPetValues, type PetFormValues } from '@/features/my-pets/pet-form-values'
import { useGetPetTypesQuery } from '@/features/my-pets/pet-types-api'
import { useGetPetImageQuery } from '@/features/my-pets/pets-api'
import { savePet } from '@/features/my-pets/save-pet'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { useReadPetPlan } from '@/features/subscriptions/use-read-pet-plan'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

export const useEditPetProfile = (pet: CustomerPet) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const confirm = useConfirm()
  const openPlans = useOpenPlans()
  const endSave = useEndSave()
  const types = useGetPetTypesQuery()
  const image = useGetPetImageQuery(pet.globalPetId)
  const readPlan = useReadPetPlan(pet.globalPetId)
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
    if (values.typeId !== pet.typeId) {
      const known = await readPlan()
      if (!known) return toast.show({ message: t('Common.errors.generic'), variant: 'error' })
      if (known.hasPlan) return tellPlanNotSuitable()
    }
    const result = await dispatch(savePet(pet, values, isPhotoRemoved))
    if (result === 'planNotSuitable') return tellPlanNotSuitable()
    if (result === 'failed')
      return toast.show({ message: t('MyPetsLandingScreen.editPetError'), variant: 'error' })
    return endSave('success', t('Account.alerts.petProfileEdited'))
  }

  return {
    isLoading: types.isLoading || image.isLoading,
    defaultValues: savedPetValues(pet, types.data?.petTypes),
    defaultPetImage: image.data ?? undefined,
    onRemoveDefaultImagePress: () => setIsPhotoRemoved(true),
    onSubmit,
  }
}

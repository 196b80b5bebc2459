import type { CustomerPet } from '@/api/contract/customers'
import { useToast } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useSave } from '@/components/form-screen/use-save'
import { useRemovePetMutation } from '@/features/my-pets/pets-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { useReadPetPlan } from '@/features/subscriptions/use-read-pet-plan'
import { useTranslation } from '@/i18n/use-translation'

/** Removes a pet that has no plan any more. */
export const useRemovePet = ({ globalPetId }: CustomerPet) => {
  const { t } = useTranslation()
  const toast = useToast()
  const confirm = useConfirm()
  const openPlans = useOpenPlans()
  const readPlan = useReadPetPlan(globalPetId)
  const [removePet] = useRemovePetMutation()

  const { save: remove } = useSave({
    send: () => removePet(globalPetId),
    saved: t('Account.alerts.removePetSuccess'),
    // The screen that led here may be another than the account, which shows the alert.
    onFailed: () => {
      toast.show({ message: t('Account.alerts.removePetError'), variant: 'error' })
      return undefined
    },
  })

  const handleRemovePress = async () => {
    const known = await readPlan()
    if (!known) return toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    if (known.hasPlan)
      return confirm({
        id: 'remove-pet-disallowed',
        title: t('EditPetProfile.RemovePetDisallowedModal.title'),
        body: t('EditPetProfile.RemovePetDisallowedModal.body'),
        confirmLabel: t('EditPetProfile.RemovePetDisallowedModal.ctaText'),
        onConfirm: openPlans,
      })
    return confirm({
      id: 'remove-pet',
      title: t('PetProfiles.removePetModal.title'),
      body: t('PetProfiles.removePetModal.description'),
      confirmLabel: t('PetProfiles.removePetModal.yes'),
      cancelLabel: t('PetProfiles.removePetModal.cancel'),
      onConfirm: remove,
    })
  }
  return { handleRemovePress }
}

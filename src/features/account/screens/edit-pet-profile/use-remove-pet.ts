import { useNavigation } from '@react-navigation/native'

import type { CustomerPet } from '@/api/contract/customers'
import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useRemovePetMutation } from '@/features/customer/pets-api'
import { useAccountAlert } from '@/features/customer/use-account-alert'
import { useOpenPlans } from '@/features/customer/use-open-plans'
import { useReadPetPlan } from '@/features/subscriptions/use-read-pet-plan'
import { useTranslation } from '@/i18n/use-translation'

/** Removes a pet that has no plan any more. */
export const useRemovePet = ({ globalPetId }: CustomerPet) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const toast = useToast()
  const confirm = useConfirm()
  const openPlans = useOpenPlans()
  const showAlert = useAccountAlert()
  const readPlan = useReadPetPlan(globalPetId)
  const [removePet] = useRemovePetMutation()

  const remove = async () => {
    // The screen that led here may be another than the account, which shows the alert.
    if (!hasData(await removePet(globalPetId)))
      return toast.show({ message: t('Account.alerts.removePetError'), variant: 'error' })
    showAlert('success', t('Account.alerts.removePetSuccess'))
    if (navigation.isFocused()) navigation.goBack()
  }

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

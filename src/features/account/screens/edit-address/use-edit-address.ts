import type { CustomerAddress } from '@/api/contract/customers'
import { dialogTexts } from '@/components/dialog/dialog-texts'
import { useConfirm } from '@/components/dialog/use-confirm'
import { checkedValues } from '@/components/form-screen/checked-values'
import { useSave } from '@/components/form-screen/use-save'
import { useEditDeliveryAddressMutation } from '@/features/customer/addresses-api'
import { useDeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { useTranslation } from '@/i18n/use-translation'

export const useEditAddress = (address: CustomerAddress) => {
  const { t } = useTranslation()
  const confirm = useConfirm()
  const [editDeliveryAddress] = useEditDeliveryAddressMutation()
  const form = useDeliveryDetailsForm({
    ...address,
    mobileNumber: address.phoneNumber,
    checkbox: address.isPrimary,
  })
  const { save, isSaving } = useSave({
    form,
    send: ({ checkbox: isPrimary, mobileNumber: phoneNumber, ...lines }) =>
      editDeliveryAddress({ addressId: address.id, updatedAddress: { ...lines, isPrimary, phoneNumber } }),
    saved: t('Account.alerts.addAddressSuccess'),
    failed: t('Account.alerts.addAddressError'),
  })
  const askAndSave = async () => {
    if (!(await checkedValues(form))) return
    confirm({
      id: 'edit-subscription-address',
      ...dialogTexts('Account.MyDetails.EditAddressDialog'),
      onConfirm: save,
    })
  }
  // A plan that delivers there goes along with the change.
  return { t, form, isSaving, save: address.inUse ? askAndSave : save }
}

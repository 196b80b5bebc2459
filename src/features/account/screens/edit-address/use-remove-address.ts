import { useNavigation } from '@react-navigation/native'

import type { CustomerAddress } from '@/api/contract/customers'
import { dialogTexts } from '@/components/dialog/dialog-texts'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useSave } from '@/components/form-screen/use-save'
import { setSelectedComponent } from '@/features/customer/account-slice'
import { useRemoveDeliveryAddressMutation } from '@/features/customer/addresses-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** Asks, then removes the address. One that a plan delivers to stays: the customer is led to the plans. */
export const useRemoveAddress = ({ id: addressId, inUse }: CustomerAddress) => {
  const { t } = useTranslation()
  const { goBack } = useNavigation()
  const dispatch = useAppDispatch()
  const confirm = useConfirm()
  const customerId = useAppSelector(selectCustomerId) ?? ''
  const [removeDeliveryAddress] = useRemoveDeliveryAddressMutation()
  const { save: remove } = useSave({
    send: () => removeDeliveryAddress({ addressId, customerId }),
    saved: t('Account.alerts.removeAddressSuccess'),
    failed: t('Account.alerts.removeAddressError'),
  })

  const askAndRemove = () =>
    confirm({
      id: 'delete-address',
      ...dialogTexts('Account.MyDetails.deleteAddressModal'),
      onConfirm: remove,
    })
  const leadToPlans = () =>
    confirm({
      id: 'delete-subscription-address',
      ...dialogTexts('Account.MyDetails.deleteSubscriptionAddressModal'),
      cancelLabel: undefined,
      onConfirm: () => {
        dispatch(setSelectedComponent('petcarePlans'))
        goBack()
      },
      onDismiss: goBack,
    })
  return inUse ? leadToPlans : askAndRemove
}

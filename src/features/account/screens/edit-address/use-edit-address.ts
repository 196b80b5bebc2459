import { useState } from 'react'
import { useFormState } from 'react-hook-form'

import type { CustomerAddress } from '@/api/contract/customers'
import { dialogTexts } from '@/components/dialog/dialog-texts'
import { useConfirm } from '@/components/dialog/use-confirm'
import { checkedValues } from '@/components/form-screen/checked-values'
import { useSave } from '@/components/form-screen/use-save'
import { useEditDeliveryAddressMutation } from '@/features/customer/addresses-api'
import {
  deliveryDetailsOf,
  useDeliveryDetailsForm,
} from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { useReadCustomerMutation } from '@/features/customer/customer-api'
import { useTranslation } from '@/i18n/use-translation'

const placeOf = ({ line1, line2, city, postcode }: CustomerAddress) => ({ line1, line2, city, postcode })

const valuesOf = (address: CustomerAddress, place: CustomerAddress) => ({
  ...address,
  ...placeOf(place),
  mobileNumber: address.phoneNumber,
  checkbox: address.isPrimary,
})

export const useEditAddress = (address: CustomerAddress) => {
  const { t } = useTranslation()
  const confirm = useConfirm()
  const [readCustomer] = useReadCustomerMutation()
  const [editDeliveryAddress] = useEditDeliveryAddressMutation()

  // Its lines belong together: once one is touched, the others no longer follow the record.
  const [place, setPlace] = useState(address)
  const form = useDeliveryDetailsForm(valuesOf(address, place))
  const { line1, line2, city, postcode } = useFormState({ control: form.control }).dirtyFields
  const isPlaceTouched = Boolean(line1 || line2 || city || postcode)
  if (!isPlaceTouched && place !== address) setPlace(address)

  const { save, isSaving, error } = useSave({
    form,
    readNow: async () => {
      const { data: customer } = await readCustomer()
      const now = customer?.deliveryAddresses.find(({ id }) => id === address.id) ?? address
      return customer && deliveryDetailsOf(customer, valuesOf(now, isPlaceTouched ? place : now))
    },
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
  return { t, form, isSaving, error, save: address.inUse ? askAndSave : save }
}

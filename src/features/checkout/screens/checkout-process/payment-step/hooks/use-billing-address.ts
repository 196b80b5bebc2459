import { useState } from 'react'

import { useAddressForm } from '@/features/checkout/components/address-form/use-address-form'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'

import {
  usePatchSelectedBillingAddressMutation,
  useSaveBillingAddressDetailsMutation,
} from '../../../../checkout-api'
import { checkedValues } from './checked-values'

type Lines = { line1: string; line2?: string | undefined; city: string; postcode: string }

/** Where the card is registered: the delivery address, a saved one or one entered here. */
export const useBillingAddress = (isSignedIn: boolean) => {
  const { t } = useTranslation()
  const { checkoutId, deliveryAddress, deliveryMethod } = useAppSelector((state) => state.checkout)
  const [billingTab, setBillingTab] = useState('saved')
  const [option, setSelectedAddressOption] = useState<'Delivery' | 'Billing'>('Delivery')
  const [addressId, setAddressId] = useState('')
  const addressFormMethods = useAddressForm(false)
  const [saveAddress] = useSaveBillingAddressDetailsMutation()
  const [chooseAddress] = usePatchSelectedBillingAddressMutation()

  // An order to be collected has no delivery address.
  const selectedAddressOption = deliveryMethod === 'ClickAndCollect' ? 'Billing' : option
  const guestSource = selectedAddressOption === 'Delivery' ? 'delivery' : 'new'
  const source = isSignedIn ? billingTab : guestSource

  const submitBillingAddress = async (address?: Lines) => {
    const id = checkoutId ?? ''
    const { error } = await (address
      ? saveAddress({ ...address, line2: address.line2 ?? '', checkoutId: id })
      : chooseAddress({ checkoutId: id, addressId }))
    if (error) throw new Error(t('Payment.Alert.failedToUpdateBilling'))
  }

  /** Resolves to false when the address entered has faults, which its fields then show. */
  const storeBillingAddress = async () => {
    if (source === 'saved') {
      if (!addressId) throw new Error(t('Payment.Alert.failedToUpdateBilling'))
      await submitBillingAddress()
      return true
    }
    const address = source === 'new' ? await checkedValues(addressFormMethods) : deliveryAddress
    if (!address) return false
    const { line1, line2, city, postcode } = address
    await submitBillingAddress({ line1, line2, city, postcode })
    return true
  }

  return {
    addressFormMethods,
    deliveryAddress,
    deliveryMethod,
    selectedAddressOption,
    setSelectedAddressOption,
    handleAddressFormTabChange: setBillingTab,
    handleSavedAddressPress: ({ id }: { id: string }) => setAddressId(id),
    isNewAddress: source === 'new',
    storeBillingAddress,
  }
}

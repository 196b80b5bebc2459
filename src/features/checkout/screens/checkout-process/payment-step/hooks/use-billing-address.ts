import { useState } from 'react'

import type { BillingAddressBody } from '@/api/contract/checkout'
import { useToast } from '@/components/design-system'
import { checkedValues } from '@/components/form-screen/checked-values'
import { useBillingAddressSelector } from '@/features/checkout/components/billing-address-selector/use-billing-address-selector'
import { useAddressForm } from '@/features/customer/components/address-form/use-address-form'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'

type Settings = { isSignedIn: boolean; billingAddressIdOfSelectedCard: string | undefined }

/** Where the card is registered: the delivery address, a saved one or one entered here. */
export const useBillingAddress = ({ isSignedIn, billingAddressIdOfSelectedCard }: Settings) => {
  const { t } = useTranslation()
  const toast = useToast()
  const { deliveryAddress, deliveryMethod } = useAppSelector((state) => state.checkout)
  const [option, setSelectedAddressOption] = useState<'Delivery' | 'Billing'>('Delivery')
  const addressFormMethods = useAddressForm()
  const billingAddressSelector = useBillingAddressSelector({
    billingAddressId: billingAddressIdOfSelectedCard,
    startsWithPrimary: true,
  })

  // An order to be collected has no delivery address.
  const selectedAddressOption = deliveryMethod === 'ClickAndCollect' ? 'Billing' : option
  const guestSource = selectedAddressOption === 'Delivery' ? 'delivery' : 'new'
  const source = isSignedIn ? billingAddressSelector.selectedTab : guestSource

  /** The address as it is sent; nothing when there is a fault, which is then shown. */
  const readBillingAddress = async (): Promise<BillingAddressBody | { addressId: string } | undefined> => {
    if (source === 'saved') {
      const { chosenAddress } = billingAddressSelector
      if (chosenAddress) return { addressId: chosenAddress.id }
      toast.show({ message: t('Payment.Alert.chooseBillingAddress'), variant: 'error' })
      return undefined
    }
    const address = source === 'new' ? await checkedValues(addressFormMethods) : deliveryAddress
    if (!address) return undefined
    const { line1, line2 = '', city, postcode } = address
    return { line1, line2, city, postcode }
  }

  return {
    addressFormMethods,
    billingAddressSelector,
    deliveryAddress,
    deliveryMethod,
    selectedAddressOption,
    setSelectedAddressOption,
    readBillingAddress,
  }
}

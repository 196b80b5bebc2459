import type { CustomerAddress } from '@/api/contract/customers'
import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import type { DeliveryDetailsFormValues } from '@/features/account/components/delivery-details-form/use-delivery-details-form'
import {
  usePatchSelectedAddressMutation,
  useSaveAddressDetailsMutation,
} from '@/features/checkout/checkout-api'
import {
  completeHomeDelivery,
  type DeliveryAddress,
  selectCheckoutId,
  setContactDetails,
  setDeliveryAddress,
  setSelectedDeliveryAddressId,
} from '@/features/checkout/checkout-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** Sends the checkout where the order goes, and leads on to the payment. */
export const usePostAddress = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const checkoutId = useAppSelector(selectCheckoutId) ?? ''
  const [patchSelectedAddress] = usePatchSelectedAddressMutation()
  const [saveAddressDetails] = useSaveAddressDetailsMutation()

  const finish = (result: object, address: DeliveryAddress) => {
    if (!hasData(result)) {
      toast.show({ message: t('Delivery.apiError'), variant: 'error', dismissable: false })
      return
    }
    dispatch(setDeliveryAddress(address))
    dispatch(setSelectedDeliveryAddressId(address.id ?? ''))
    dispatch(completeHomeDelivery())
  }

  return {
    postSavedAddress: async (address: CustomerAddress) =>
      finish(await patchSelectedAddress({ checkoutId, addressId: address.id }), address),
    postNewAddress: async ({ checkbox, mobileNumber, ...form }: DeliveryDetailsFormValues) => {
      const { firstName, lastName, line1, line2 = '', city, postcode } = form
      const contact = { firstName, lastName, phoneNumber: mobileNumber }
      const address = { line1, line2, city, postcode }
      dispatch(setContactDetails(contact))
      finish(await saveAddressDetails({ checkoutId, ...contact, ...address, isReusable: checkbox }), address)
    },
  }
}

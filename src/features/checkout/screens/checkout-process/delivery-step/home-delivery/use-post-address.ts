import type { CustomerAddress } from '@/api/contract/customers'
import { hasData } from '@/api/guards'
import {
  usePatchSelectedAddressMutation,
  useSaveAddressDetailsMutation,
} from '@/features/checkout/checkout-api'
import { selectCheckoutId, setContactDetails, type DeliveryAddress } from '@/features/checkout/checkout-slice'
import type { DeliveryDetailsFormValues } from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** Tells the checkout where the order goes. Both give the address as the checkout holds it, if it took it. */
export const usePostAddress = () => {
  const dispatch = useAppDispatch()
  const checkoutId = useAppSelector(selectCheckoutId) ?? ''
  const [patchSelectedAddress] = usePatchSelectedAddressMutation()
  const [saveAddressDetails] = useSaveAddressDetailsMutation()
  return {
    postSavedAddress: async (address: CustomerAddress): Promise<DeliveryAddress | undefined> =>
      hasData(await patchSelectedAddress({ checkoutId, addressId: address.id })) ? address : undefined,
    postNewAddress: async ({
      checkbox,
      mobileNumber,
      ...form
    }: DeliveryDetailsFormValues): Promise<DeliveryAddress | undefined> => {
      const { firstName, lastName, line1, line2 = '', city, postcode } = form
      const contact = { firstName, lastName, phoneNumber: mobileNumber }
      const address = { line1, line2, city, postcode }
      dispatch(setContactDetails(contact))
      const result = await saveAddressDetails({ checkoutId, ...contact, ...address, isReusable: checkbox })
      return hasData(result) ? address : undefined
    },
  }
}

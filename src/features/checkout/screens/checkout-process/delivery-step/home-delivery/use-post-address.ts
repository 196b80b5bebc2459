import type { CustomerAddress } from '@/api/contract/customers'
import {
  usePatchSelectedAddressMutation,
  useSaveAddressDetailsMutation,
} from '@/features/checkout/checkout-api'
import { selectCheckoutId, setContactDetails, type DeliveryAddress } from '@/features/checkout/checkout-slice'
import type { DeliveryDetailsFormValues } from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { contactOf } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** An address as the checkout holds it, or why it didn't take it. */
type Posted = { address: DeliveryAddress; error?: unknown }

/** Tells the checkout where the order goes. */
export const usePostAddress = () => {
  const dispatch = useAppDispatch()
  const checkoutId = useAppSelector(selectCheckoutId) ?? ''
  const [patchSelectedAddress] = usePatchSelectedAddressMutation()
  const [saveAddressDetails] = useSaveAddressDetailsMutation()
  return {
    postSavedAddress: async (address: CustomerAddress): Promise<Posted> => {
      const { error } = await patchSelectedAddress({ checkoutId, addressId: address.id })
      return { address, error }
    },
    postNewAddress: async ({ checkbox, ...form }: DeliveryDetailsFormValues): Promise<Posted> => {
      const { line1, line2 = '', city, postcode } = form
      const contact = contactOf(form)
      const address = { line1, line2, city, postcode }
      dispatch(setContactDetails(contact))
      const details = { checkoutId, ...contact, ...address, isReusable: checkbox }
      const { error } = await saveAddressDetails(details)
      return { address, error }
    },
  }
}

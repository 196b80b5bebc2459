import type { AddressLookupResponse, CheckoutResponse, LookupAddress } from '@/api/contract/checkout'

export type CheckoutSummary = Omit<CheckoutResponse, 'totalItemPrice'> & { subtotalPrice: number }

export type AddressLookupOption = { label: string; id: string }

export const getCheckoutMapper = (checkout: CheckoutResponse): CheckoutSummary => ({
  totalPrice: checkout.totalPrice,
  deliveryPrice: checkout.deliveryPrice,
  subtotalPrice: checkout.totalItemPrice,
  deliveryDate: checkout.deliveryDate,
  deliveryMethod: checkout.deliveryMethod,
  items: checkout.items,
})

export const getAddressesMapper = ({ addresses }: AddressLookupResponse): AddressLookupOption[] =>
  addresses.map(({ addressId, displayAddress }) => ({ label: displayAddress, id: addressId }))

export const getAddressMapper = (address: LookupAddress) => address

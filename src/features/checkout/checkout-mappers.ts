import type { CheckoutResponse } from '@/api/contract/checkout'

export type CheckoutSummary = Omit<CheckoutResponse, 'totalItemPrice'> & { subtotalPrice: number }

export const getCheckoutMapper = (checkout: CheckoutResponse): CheckoutSummary => ({
  totalPrice: checkout.totalPrice,
  deliveryPrice: checkout.deliveryPrice,
  subtotalPrice: checkout.totalItemPrice,
  deliveryDate: checkout.deliveryDate,
  deliveryMethod: checkout.deliveryMethod,
  items: checkout.items,
})

/*
 * Builds two separate stacks with createStack, both mounted by the root stack as late screens.
 */
import { CheckoutProcessHeader } from '../headers/checkout-process-header'
import { CheckoutHeader, CrossHeader } from '../headers/simple-headers'
import type { BasketStackParams, CheckoutStackParams } from '../routes'
import { createStack } from './create-stack'

/**
 * CheckoutScreen has no guard. CheckoutProcessScreen gives way to Basket when its customer
 * changes, or to LoginScreen, with Basket as the way on, when they sign out.
 */
export const CheckoutStack = createStack<CheckoutStackParams>({
  route: 'CheckoutStack',
  first: 'CheckoutScreen',
  screens: {
    CheckoutScreen: { header: CheckoutHeader },
    CheckoutProcessScreen: { header: CheckoutProcessHeader, afterSession: { name: 'Basket' } },
  },
})

export const BasketStack = createStack<BasketStackParams>({
  route: 'BasketStack',
  first: 'Basket',
  screens: { Basket: { header: CrossHeader } },
})

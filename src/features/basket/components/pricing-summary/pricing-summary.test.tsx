import { render, screen } from '@testing-library/react'

import { PricingSummary } from './pricing-summary'

const text = (id: string) => screen.queryByTestId(id)?.textContent ?? 'nothing'

test.each([
  ['a delivery', { deliveryDate: 'Friday', deliveryPrice: 3.95 }, 'Delivery£3.95', 'Total to pay£20.00'],
  ['a free delivery', { deliveryDate: 'Friday', deliveryPrice: 0 }, 'DeliveryFree', 'Total to pay£20.00'],
  ['a collection', { isClickAndCollect: true, paid: true }, 'Click & CollectFree', 'Total paid£20.00'],
  ['no date yet', { deliveryPrice: 3.95 }, 'nothing', 'Total to pay£20.00'],
])('the totals of %s', (_, order, delivery, total) => {
  render(<PricingSummary totalPrice={20} subtotalPrice={16.05} {...order} />)
  expect(text('basket-subtotal-container')).toBe('Basket subtotal£16.05')
  expect(text('pricing-breakdown-delivery-container')).toBe(delivery)
  expect(text('pricing-breakdown-total-container')).toBe(total)
})

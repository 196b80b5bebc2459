import { render, screen, within } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Linking } from 'react-native'

import type { BasketLine } from '@/api/contract/basket'
import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'

import { OrderHistoryTile } from './order-history-tile'

const line = (productId: string, quantity: number, subscriptionType?: string) =>
  ({
    basketItemId: productId,
    productId,
    name: `Product ${productId}`,
    quantity,
    price: 5,
    productSubscriptionResponse: subscriptionType ? { itemType: 'SubscriptionOnly', subscriptionType } : null,
  }) as BasketLine

const order: WithLists<CustomerOrder> = {
  orderId: '204519342',
  orderDate: '2024-11-18T09:00:00',
  status: 'Dispatched',
  orderType: 'Transactional',
  orderItems: [line('000123', 5), line('7', 1)],
  delivery: { method: 'HomeDelivery', deliveryDate: '2024-11-22T09:00:00', price: 0 },
  tracking: {
    items: [
      {
        id: 'A1',
        carrier: 'DPDUK',
        lastStatus: 'Out for delivery',
        expectedDeliveryDate: '2024-11-21T09:00:00',
        items: [{ productId: '123', quantity: 2 }],
      },
      { id: 'B2', carrier: 'pigeon', lastStatus: '', items: [{ productId: '7', quantity: 1 }] },
    ],
  },
  totalItemPrice: 30,
  totalPrice: 30,
  discounts: [],
}
const parcels = () => screen.getAllByTestId('order-history-tracking-view')
const texts = () => parcels().map((parcel) => parcel.textContent)

test('each parcel tells its own state, date and carrier', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  render(<OrderHistoryTile {...order} enableExpansion />)
  const [first, second] = texts()
  for (const text of ['Out for delivery', '(Parcel 1/2)', '21st Nov 2024', 'DPD'])
    expect(first).toContain(text)
  for (const text of ['Dispatched', '(Parcel 2/2)', 'Friday, 22nd Nov 2024', 'pigeon'])
    expect(second).toContain(text)

  for (const link of screen.getAllByTestId('order-details-tracking-link')) await userEvent.click(link)
  expect(openURL.mock.calls.flat()).toEqual([
    expect.stringMatching(/service\/tracking\?parcel=A1$/),
    expect.stringMatching(/\?order_number=204519342&locale=en_GB$/),
  ])

  await userEvent.click(screen.getByRole('button', { name: 'More details' }))
  const [box] = parcels()
  expect(box && within(box).getByTestId('basket-summary-item-container').textContent).toContain(
    '2Product 000123',
  )
  expect(screen.getByTestId('additional-details').textContent).toContain('Total paid')
})

const at = '2024-11-22T09:00:00'
test.each([
  ['Canceled', 'HomeDelivery', 'Cancelled£30.00'],
  ['Delivered', 'HomeDelivery', 'Delivered£30.00Delivery date'],
  ['ReadyToCollect', 'ClickAndCollect', 'Ready to collect£30.00Estimated collection'],
  ['Collected', 'ClickAndCollect', 'Collected£30.00Collection date'],
  ['Cancelled', 'HomeDelivery', 'Processing£30.00Estimated delivery'],
])('an order that is %s by %s', (status, method, start) => {
  const tracking = method === 'HomeDelivery' ? undefined : order.tracking
  render(
    <OrderHistoryTile
      {...order}
      {...{ status, tracking }}
      delivery={{ method, deliveryDate: at, price: 0 }}
    />,
  )
  const [text, ...others] = texts()
  expect(others).toEqual([])
  expect(text?.startsWith(start)).toBe(true)
  expect(text?.includes('22nd Nov 2024')).toBe(status !== 'Canceled')
})

test('the pictures stand by how the lines were bought, three of a kind', () => {
  const once = ['1', '2', '3', '4', '5'].map((id) => line(id, 1))
  const orderItems = [...once, line('6', 1, 'Tidewell'), line('7', 1, 'HealthPlan')]
  const { rerender } = render(<OrderHistoryTile {...order} tracking={undefined} orderItems={orderItems} />)
  const bought = screen.getByTestId('order-history-item-images')
  expect(within(bought).getAllByLabelText(/^Product/)).toHaveLength(3)
  expect(screen.getByLabelText('2 images not shown').textContent).toBe('+2')
  expect(within(screen.getByTestId('health-plan-order-summary')).getByLabelText('Product 7')).toBeTruthy()

  rerender(
    <OrderHistoryTile {...order} orderType="Subscription" tracking={undefined} orderItems={orderItems} />,
  )
  expect(screen.queryByTestId('order-history-item-images')).toBeNull()
  expect(screen.getByText('+3')).toBeTruthy()
})

import type { CustomerOrder, OrderHistoryResponse } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { complete, withLists } from '@/api/guards'

export const readOrder = ({ tracking, ...order }: CustomerOrder): WithLists<CustomerOrder> => ({
  ...withLists(order, 'orderItems', 'discounts'),
  // A parcel that doesn't tell what is in it is no use: the order is shown as a whole.
  tracking: { items: complete(tracking?.items, 'items') },
})

export const readOrderHistory = ({ orders }: OrderHistoryResponse) => ({
  orders: complete(orders, 'orderId', 'totalPrice', 'delivery').map(readOrder),
})

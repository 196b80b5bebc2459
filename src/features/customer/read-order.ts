import type { CustomerOrder } from '@/api/contract/orders'
import { complete } from '@/api/guards'

type OrderAnswer = Omit<CustomerOrder, 'orderItems'> & Partial<Pick<CustomerOrder, 'orderItems'>>

export const readOrder = ({ orderItems = [], tracking, ...order }: OrderAnswer): CustomerOrder => ({
  ...order,
  orderItems,
  // A parcel that doesn't tell what is in it is no use: the order is shown as a whole.
  tracking: { items: complete(tracking?.items, 'items') },
})

export const readOrderHistory = ({ orders }: { orders?: OrderAnswer[] }) => ({
  orders: complete(orders, 'orderId', 'totalPrice', 'delivery').map(readOrder),
})

import type { BasketLine } from '@/api/contract/basket'
import type { CustomerOrder, OrderParcel } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'

/** An order, or the part of it that came in one parcel. */
export type ParcelOrder = WithLists<CustomerOrder> & {
  trackingId?: string
  trackingCarrier?: string
  trackingLastStatus?: string
  trackingDeliveryDate?: string
}

const stripLeadingZeros = (id?: string) => id?.replace(/^0+/, '')

/** The lines in a parcel, in its quantities. */
const linesIn = ({ items }: OrderParcel, lines: BasketLine[]) =>
  lines.flatMap((line) => {
    const packed = items.find(
      ({ productId }) => stripLeadingZeros(productId) === stripLeadingZeros(line.productId),
    )
    return packed ? [{ ...line, quantity: packed.quantity }] : []
  })

/** One entry for each parcel that the carrier brings home, else the order itself. */
export const buildTrackingOrderData = (order: WithLists<CustomerOrder>): ParcelOrder[] => {
  const parcels = order.tracking?.items ?? []
  if (order.delivery.method !== 'HomeDelivery' || parcels.length === 0) return [order]
  return parcels.map((parcel) => ({
    ...order,
    trackingId: parcel.id,
    trackingCarrier: parcel.carrier,
    trackingLastStatus: parcel.lastStatus,
    trackingDeliveryDate: parcel.expectedDeliveryDate,
    orderItems: linesIn(parcel, order.orderItems),
  }))
}

import { View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'

import { formatDate } from './dates'
import { ExtendedView } from './extended-view'
import { OrderDetails } from './order-details'
import { OrderHeader } from './order-header'
import { dateOf, lookOf } from './order-status'
import type { ParcelOrder } from './parcels'
import { SummaryView } from './summary-view'
import { trackingLinkOf } from './tracking-link'

type TrackingViewProps = ParcelOrder & {
  /** Counted from 1. */
  currentParcel: number
  totalParcels: number
  showExtended: boolean
  showStoreDetailsSheet: (() => void) | undefined
}

const texts = 'Orders.orderHistoryTile'

/** One parcel: its state, its date and what is in it. */
export function TrackingView({
  currentParcel,
  totalParcels,
  showExtended,
  showStoreDetailsSheet,
  ...order
}: TrackingViewProps) {
  const { t } = useTranslation()
  const { status, trackingId, trackingCarrier, trackingDeliveryDate, trackingLastStatus } = order
  const { text, ...look } = lookOf(status)
  const shown = dateOf(order)
  const link = trackingLinkOf(order, t)
  const openTracking = () => {
    if (trackingId && trackingCarrier) openPage(link.url)
  }
  const Lines = showExtended ? ExtendedView : SummaryView
  return (
    <View testID="tracking-view">
      <OrderHeader
        {...look}
        heading={(status === 'Dispatched' && trackingLastStatus) || t(`${texts}.${text}`)}
        orderId={order.orderId}
        totalPrice={order.totalPrice}
      />
      {shown ? (
        <OrderDetails
          label={t(`${texts}.${shown.text}`)}
          deliveryDate={shown.date}
          trackingDate={trackingDeliveryDate ? formatDate(trackingDeliveryDate) : undefined}
          trackingCarrier={link.label}
          trackingId={trackingId}
          collectionStore={order.storeName}
          parcelReference={
            totalParcels > 1
              ? t(`${texts}.parcelNumber`, { index: currentParcel, total: totalParcels })
              : undefined
          }
          onTrackOrderPress={openTracking}
          showStoreDetailsSheet={showStoreDetailsSheet}
        />
      ) : null}
      <Lines orderItems={order.orderItems} orderType={order.orderType} />
    </View>
  )
}

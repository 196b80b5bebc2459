import type { TextKey } from '@/i18n/text-key'
import {
  DPD_TRACKING_URL,
  EVRI_TRACKING_URL,
  ORDER_TRACKING_URL,
  PANTHER_TRACKING_URL,
} from '@/platform/config/links'

import type { ParcelOrder } from './parcels'

type Carrier = { label: TextKey; addressOf: (trackingId: string) => string }

const carriers = new Map<string, Carrier>([
  [
    'dpduk',
    {
      label: 'Orders.orderHistoryTile.carriers.dpd',
      addressOf: (id) => `${DPD_TRACKING_URL}service/tracking?parcel=${id}`,
    },
  ],
  [
    'hermes',
    {
      label: 'Orders.orderHistoryTile.carriers.evri',
      addressOf: (id) => `${EVRI_TRACKING_URL}track/parcel/${id}/details`,
    },
  ],
  [
    'panther',
    { label: 'Orders.orderHistoryTile.carriers.panther', addressOf: (id) => PANTHER_TRACKING_URL + id },
  ],
])

/** Who brings a parcel, and the page that follows it. A carrier that we don't know is called by its code. */
export const trackingLinkOf = (
  { trackingId, trackingCarrier, orderId }: ParcelOrder,
  t: (key: TextKey) => string,
): { url: string; label?: string } => {
  const url = `${ORDER_TRACKING_URL}?${String(new URLSearchParams({ order_number: orderId, locale: 'en_GB' }))}`
  if (!trackingId || !trackingCarrier) return { url }
  const carrier = carriers.get(trackingCarrier.toLowerCase())
  if (!carrier) return { url, label: trackingCarrier }
  return { url: carrier.addressOf(encodeURIComponent(trackingId)), label: t(carrier.label) }
}

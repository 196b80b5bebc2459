import { colours, type IconName } from '@/components/design-system'
import type { KeyUnder } from '@/i18n/text-key'

import { formatDateWithDay } from './dates'
import type { ParcelOrder } from './parcels'

type TileText = KeyUnder<'Orders.orderHistoryTile'>

type Look = {
  text: TileText
  iconName: IconName
  highlightColour?: string
  showSeperator?: boolean
  fade?: boolean
}

const { brand, warning } = colours

const looks = new Map<string, Look>([
  ['Canceled', { text: 'cancelled', iconName: 'CrossCircleFill', showSeperator: true, fade: true }],
  [
    'ReadyToCollect',
    { text: 'readyToCollect', iconName: 'TickOutline', highlightColour: warning.light.value },
  ],
  [
    'Dispatched',
    {
      text: 'dispatched',
      iconName: 'DeliveryFill',
      highlightColour: warning.light.value,
      showSeperator: true,
    },
  ],
  ['Delivered', { text: 'delivered', iconName: 'OrderSuccessFill', highlightColour: brand.light.value }],
  ['Collected', { text: 'collected', iconName: 'OrderSuccessFill', highlightColour: brand.light.value }],
])
const underWay: Look = { text: 'processing', iconName: 'ClockFill', showSeperator: true }

/** What an order's header says. `text` is a key beneath the tile's texts. */
export const lookOf = (status: string) => looks.get(status) ?? underWay

export const isClickAndCollectOrder = (method?: string) => method === 'ClickAndCollect'

/** Which date an order shows; none once it is cancelled. */
export const dateOf = ({ status, delivery }: ParcelOrder): { text: TileText; date: string } | undefined => {
  const { method, deliveryDate, earliestClickAndCollectDate } = delivery
  const collected = formatDateWithDay(earliestClickAndCollectDate ?? deliveryDate)
  if (status === 'Canceled') return undefined
  if (status === 'Delivered') return { text: 'actualDelivery', date: formatDateWithDay(deliveryDate) }
  if (status === 'Collected') return { text: 'collectionDate', date: collected }
  if (isClickAndCollectOrder(method)) return { text: 'estimatedCollection', date: collected }
  return { text: 'estimatedDelivery', date: formatDateWithDay(deliveryDate) }
}

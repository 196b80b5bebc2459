import { format } from 'date-fns/format'

import type { CollectionDateOption } from '@/api/contract/orders'
import type { PetCareCentreSearchResult } from '@/api/contract/pet-care-centres'
import type { SelectedStore } from '@/features/checkout/checkout-slice'
import { i18n } from '@/i18n/i18n'
import { ukTime } from '@/i18n/uk-time'

export type CollectionStore = SelectedStore

const availabilityOf = ({ collectionTimeFrame, etaStartTime = '' }: CollectionDateOption) => {
  switch (collectionTimeFrame) {
    case 'OneHour':
    case 'Today':
    case 'Tomorrow':
    case 'Unknown':
      return i18n.t(`Delivery.clickAndCollectTimeFrames.${collectionTimeFrame}`)
    case 'Other':
      return format(ukTime(etaStartTime), 'do MMM')
    default:
      throw new Error(`Unknown collection time frame "${String(collectionTimeFrame)}"`)
  }
}

const getMissingItems = ({ lineItemsAdjustments = [] }: CollectionDateOption) =>
  lineItemsAdjustments
    .filter(({ quantity, requestedQuantity = 0 }) => quantity < requestedQuantity)
    .map(({ productId }) => productId)

/** The centres that can be collected from, in their order, with what each can supply and when. */
export const toCollectionStores = (
  centres: readonly PetCareCentreSearchResult[],
  options: readonly CollectionDateOption[],
): CollectionStore[] =>
  centres.flatMap((centre) => {
    const option = options.find(({ petCareCentreId }) => petCareCentreId === centre.locationId)
    if (!option) return []
    return option.status === 'Valid'
      ? [{ ...centre, availability: availabilityOf(option), missingItems: [] }]
      : [{ ...centre, missingItems: getMissingItems(option) }]
  })

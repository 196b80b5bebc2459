/*
 * Asks for the home delivery and store stock of a variant and sums both up in one status. A query
 * runs only if the variant allows that way of getting it; otherwise it is skipped and doesn't hold
 * up the result.
 */
import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'

import type { ProductVariant } from '@/api/contract/product'
import { useBatchUnifiedStockLevelQuery, useStockLevelQuery } from '@/features/availability/availability-api'
import { config, isOn } from '@/platform/config'

type Answer = { isSuccess: boolean; isLoading: boolean; data?: unknown; error?: unknown }
/**
 * The hook passes currentData in as data, so an answer for an earlier variant doesn't count as
 * held.
 */
const isHeld = (answer: Answer) => answer.isSuccess && !answer.isLoading && answer.data !== undefined

type ProductStockStatus = 'Unknown' | 'Querying' | 'InStock' | 'OutOfStock'

/** Whether the chosen variant can be delivered and collected. */
export const useProductStock = (variant: ProductVariant | undefined) => {
  // Each visit to the page asks for the stock in stores anew.
  const [timestamp] = useState(() => new Date().toISOString())
  const deliveredId = variant?.availableForHomeDelivery ? variant.id : undefined
  const collectedId = variant?.availableForClickAndCollect ? variant.id : undefined

  // While a newly chosen variant loads, currentData is undefined, where data would still show the
  // stock of the one before.
  const delivery = useStockLevelQuery(deliveredId ?? skipToken)
  const collection = useBatchUnifiedStockLevelQuery(
    collectedId ? { productIds: [collectedId], timestamp } : skipToken,
  )
  // A query that isn't asked for any more still holds its last answer.
  const stockLevelQueryError = deliveredId ? delivery.error : undefined
  const unifiedStockQueryError = collectedId ? collection.error : undefined

  const homeDeliveryAvailable =
    deliveredId !== undefined && !stockLevelQueryError && (delivery.currentData?.stockLevel ?? 0) > 0
  // The config switch hides collection but doesn't stop its query, so the status still waits for
  // that answer.
  const collectionAvailable =
    collectedId !== undefined &&
    !isOn(config.DISABLE_CLICK_COLLECT) &&
    !unifiedStockQueryError &&
    (collection.currentData?.unifiedStockCounts?.[collectedId] ?? 0) > 0
  // A variant that allows neither way counts as loaded at once, and its status is OutOfStock.
  const stockQueriesLoaded =
    variant !== undefined &&
    (!deliveredId || isHeld({ ...delivery, data: delivery.currentData })) &&
    (!collectedId || isHeld({ ...collection, data: collection.currentData }))

  const status = (): ProductStockStatus => {
    // The order matters: an error in either query gives Unknown even if the other found stock, and
    // it comes before Querying because a failed query never counts as held.
    if (!variant || stockLevelQueryError || unifiedStockQueryError) return 'Unknown'
    if (!stockQueriesLoaded) return 'Querying'
    return homeDeliveryAvailable || collectionAvailable ? 'InStock' : 'OutOfStock'
  }

  return {
    productStockStatus: status(),
    homeDeliveryAvailable,
    collectionAvailable,
    stockQueriesLoaded,
    stockLevelQueryError,
    unifiedStockQueryError,
  }
}

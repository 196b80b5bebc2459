import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'

import type { BasketLine } from '@/api/contract/basket'
import { useBatchUnifiedStockLevelQuery } from '@/features/availability/availability-api'

/** Whether all lines of a basket can be delivered, and whether all can be collected. Unknown until the stores answered. */
export const useDeliveryAvailability = (lines: BasketLine[]) => {
  // Each visit asks for the stock in stores anew.
  const [timestamp] = useState(() => new Date().toISOString())
  const productIds = [...new Set(lines.map(({ productId }) => productId))]
  const { currentData, isError } = useBatchUnifiedStockLevelQuery(
    productIds.length ? { productIds, timestamp } : skipToken,
  )
  return {
    /** The stores didn't answer: whether they have the lines stays unknown. */
    hasFailed: isError,
    availableForHomeDelivery: lines.every(
      (line) => line.availableForHomeDelivery && line.homeDeliveryStockLevel === 'Available',
    ),
    availableForClickAndCollect:
      currentData &&
      lines.every((line) => line.availableForClickAndCollect) &&
      Object.values(currentData.unifiedStockCounts ?? {}).every((count) => count > 0),
  }
}

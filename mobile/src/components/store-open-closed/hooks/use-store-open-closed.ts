import { getStoreOpeningDetails } from '../get-store-opening-details'
import type { StoreOpenClosedProps } from '../store-open-closed'

export function useStoreOpenClosed({ openingTimes, is24Hr, translationStrings }: StoreOpenClosedProps) {
  const { status } = getStoreOpeningDetails(openingTimes, is24Hr)
  return { openClosedConfig: { text: translationStrings[status] } }
}

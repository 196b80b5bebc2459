/** @jest-environment node */
import type { StockWarning } from '@/api/contract/basket'

import { getBannerText } from './get-banner-text'

const both: StockWarning[] = ['OutOfStock', 'Limited']

test.each<[string, string | undefined, StockWarning[], string | undefined]>([
  ['Unknown', undefined, [], 'success: Checkout now to proceed.'],
  ['Unknown', undefined, both, 'warning: Some of the items in your basket may have limited stock.'],
  ['ClickAndCollect', 'Leeds', [], 'success: Checkout now to collect from Leeds.'],
  ['ClickAndCollect', 'Leeds', ['OutOfStock'], 'error: An item in your basket is out of stock in Leeds'],
  ['ClickAndCollect', undefined, both, undefined],
  // What can be mended by a smaller quantity comes first.
  ['HomeDelivery', 'Leeds', both, 'error: Sorry, we have limited stock'],
  ['HomeDelivery', 'Leeds', [], 'success: Checkout now to proceed.'],
])('by %s from %s with %j', (selectedDeliveryMethod, storeName, warnings, expected) => {
  const text = getBannerText({ selectedDeliveryMethod, storeName, warnings })
  if (expected) expect(`${text?.status}: ${text?.message}`).toContain(expected)
  else expect(text).toBeUndefined()
})

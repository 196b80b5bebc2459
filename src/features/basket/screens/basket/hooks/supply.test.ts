/** @jest-environment node */
import type { DeliveryMethod, StockWarning } from '@/api/contract/basket'
import type { Basket } from '@/features/basket/basket-mappers'

import { asSupplied, getWarnings } from './supply'

type Stock = { delivered: StockWarning[]; collected: StockWarning[]; isForStores?: boolean }

test.each<[string, DeliveryMethod, Stock, StockWarning[]]>([
  [
    'has run out for deliveries',
    'HomeDelivery',
    { delivered: ['OutOfStock'], collected: [] },
    ['OutOfStock'],
  ],
  ['only stores have left', 'Unknown', { delivered: ['OutOfStock'], collected: [] }, []],
  [
    'has run out everywhere',
    'Unknown',
    { delivered: ['OutOfStock'], collected: ['OutOfStock'] },
    ['OutOfStock'],
  ],
  [
    'only stores have, and too few',
    'Unknown',
    { delivered: ['OutOfStock'], collected: ['Limited'] },
    ['Limited'],
  ],
  ['is scarce for deliveries', 'Unknown', { delivered: ['Limited'], collected: [] }, ['Limited']],
  ['only stores sell', 'Unknown', { delivered: ['OutOfStock'], collected: [], isForStores: true }, []],
  [
    'only stores sell, and is scarce there',
    'Unknown',
    { delivered: ['OutOfStock'], collected: ['Limited'], isForStores: true },
    ['Limited'],
  ],
  ['has run out in stores alone', 'ClickAndCollect', { delivered: [], collected: ['OutOfStock'] }, []],
])('the basket warns of what %s', (_, deliveryMethod, { delivered, collected, isForStores }, warnings) => {
  const basket = {
    items: [
      {
        availableForClickAndCollect: true,
        availableForHomeDelivery: !isForStores,
        homeDeliveryStockLevel: delivered[0],
      },
    ],
    deliveryMethod,
    homeDeliveryWarnings: delivered,
    clickAndCollectWarnings: collected,
  } as unknown as Basket
  expect(getWarnings(asSupplied(basket))).toEqual(warnings)
})

/** @jest-environment node */
import type { BasketLine } from '@/api/contract/basket'

import { getBasketItemProperties } from './basket-items'

const line = (basketItemId: string, itemType?: string, subscriptionType?: string) =>
  ({
    basketItemId,
    productSubscriptionResponse: itemType ? { itemType, subscriptionType } : null,
  }) as BasketLine

const grouped = (lines: BasketLine[]) => {
  const { itemPartitions, containsSubscription } = getBasketItemProperties(lines)
  return [
    containsSubscription,
    ...itemPartitions.map(({ items }) => items.map((item) => item.basketItemId).join()),
  ]
}

test('lines are grouped by the way they are bought', () => {
  expect(grouped([])).toEqual([false, '', '', ''])
  // What could be bought on repeat, but isn't, is a one-time purchase.
  expect(grouped([line('a'), line('b', 'OneTimePurchase', 'Tidewell')])).toEqual([false, '', '', 'a,b'])
  expect(
    grouped([
      line('a'),
      line('b', 'SubscriptionOnly', 'Tidewell'),
      line('c', 'SubscriptionOnly', 'HealthPlan'),
      line('d', 'SubscriptionOnly', 'Tidewell'),
    ]),
  ).toEqual([true, 'c', 'b,d', 'a'])
  expect(grouped([line('a', 'SubscriptionOnly', 'Other')])).toEqual([false, '', '', ''])
})

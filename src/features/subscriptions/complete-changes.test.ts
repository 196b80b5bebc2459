import type { SubscriptionItem } from '@/api/contract/subscriptions'

import { completeChanges } from './complete-changes'

const line = (subscriptionItemId: string, quantity: number, frequency: number, nextTriggerDate?: string) =>
  ({
    ...{ subscriptionItemId, quantity, frequency, frequencyType: 'Weeks' },
    ...{ productId: 'P', baseProductId: 'B', nextTriggerDate },
  }) as SubscriptionItem

test('only what was touched changes, and only on lines that the plan still has', () => {
  const changes = [
    { subscriptionItemId: 'gone', quantity: 3 },
    { subscriptionItemId: 'a', frequency: 8 },
    { subscriptionItemId: 'b', quantity: 5 },
  ]
  expect(completeChanges(changes, [line('a', 9, 4, '2026-05-01'), line('b', 1, 6), line('c', 1, 6)])).toEqual(
    [
      { ...line('a', 9, 8, '2026-05-01'), removedBy: null },
      { ...line('b', 5, 6), removedBy: null },
    ],
  )
})

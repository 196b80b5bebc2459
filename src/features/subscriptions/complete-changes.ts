import type { PlanItemUpdate, SubscriptionItem } from '@/api/contract/subscriptions'

import type { PlanItemChange } from './plan-changes-slice'

/**
 * The changes as the server takes them: with all that it has of each line by now, so that nothing goes back to how a
 * screen had it. A line that has left the plan has nothing to change.
 */
export const completeChanges = (
  changes: PlanItemChange[],
  items: SubscriptionItem[] | undefined,
): PlanItemUpdate[] =>
  changes.flatMap(({ subscriptionItemId, ...touched }) => {
    const line = items?.find((item) => item.subscriptionItemId === subscriptionItemId)
    if (!line) return []
    const { quantity, frequency, frequencyType, productId, baseProductId, nextTriggerDate } = line
    const kept = { frequencyType, productId, baseProductId, subscriptionItemId, nextTriggerDate }
    return [{ quantity, frequency, ...touched, ...kept, removedBy: null }]
  })

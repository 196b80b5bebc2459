import { tabMemory } from '@/platform/tab-memory'

/** The order whose confirmation this tab shows: it is there again when the page is loaded anew. */
type LastOrder = { orderId: string; basketId: string | null; customerId: string | null }

const key = 'last-order'

export const lastOrder = {
  read: () => {
    const text = tabMemory.read(key)
    return text ? (JSON.parse(text) as LastOrder) : undefined
  },
  remember: (order: LastOrder) => tabMemory.write(key, JSON.stringify(order)),
  forget: () => tabMemory.write(key, null),
}

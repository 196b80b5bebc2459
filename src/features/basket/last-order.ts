import { tabMemory } from '@/platform/tab-memory'

/** The order whose confirmation this tab shows: it is there again when the page is loaded anew. */
type LastOrder = { orderId: string; basketId: string | null; customerId: string | null }

const key = 'last-order'
const shownFor = 3600_000

const find = () => {
  const text = tabMemory.read(key)
  return text ? (JSON.parse(text) as LastOrder & { at: number }) : undefined
}

export const lastOrder = {
  /** A guest's order needs no sign-in: whoever finds the tab open later isn't to see it. */
  read: () => {
    const order = find()
    return order && Date.now() - order.at < shownFor ? order : undefined
  },
  /** Whether it was made of this basket, however long ago. */
  isOf: (basketId: string) => find()?.basketId === basketId,
  remember: (order: LastOrder) => tabMemory.write(key, JSON.stringify({ ...order, at: Date.now() })),
  forget: () => tabMemory.write(key, null),
}

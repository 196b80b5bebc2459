import { tabMemory } from '@/platform/tab-memory'

const key = 'taken-basket'

/**
 * The basket that a customer has taken along into their sign-in, until the shop names it as their latest: so long only this
 * tab knows of it, also when its page is loaded anew.
 */
export const takenBasket = {
  of: (customerId: string | null) => {
    const [basketId, ownerId] = JSON.parse(tabMemory.read(key) ?? '[]') as (string | null)[]
    return ownerId === customerId ? basketId : undefined
  },
  remember: (basketId: string, customerId: string | null) =>
    tabMemory.write(key, JSON.stringify([basketId, customerId])),
  forget: () => tabMemory.write(key, null),
}

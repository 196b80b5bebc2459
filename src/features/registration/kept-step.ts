import { tabMemory } from '@/platform/tab-memory'

const key = 'sign-up'

/** How far a customer has come in signing up, for when the browser loads that page again. */
export const keptStep = {
  owner: () => tabMemory.read(key)?.split(' ')[0],
  of: (customerId: string) => {
    const [owner, step, flowId] = tabMemory.read(key)?.split(' ') ?? []
    return owner === customerId ? { step: Number(step), flowId } : { step: 1 }
  },
  keep: (customerId: string | null | undefined, step: number, flowId?: string | null) =>
    tabMemory.write(key, customerId && flowId && step > 1 ? `${customerId} ${step} ${flowId}` : null),
}

const tails = new Map<string, Promise<unknown>>()

/** One piece of work at a time under each name: over all tabs of a browser, within the app elsewhere. */
export const alone = <T>(name: string, work: () => Promise<T>): Promise<T> => {
  const locks = (globalThis.navigator as { locks?: LockManager } | undefined)?.locks
  if (locks) return locks.request(name, work) as Promise<T>
  const run = (tails.get(name) ?? Promise.resolve()).then(work)
  tails.set(
    name,
    run.catch(() => undefined),
  )
  return run
}

const tails = new Map<string, Promise<unknown>>()

const lockManager = () => (globalThis.navigator as { locks?: LockManager } | undefined)?.locks

/** One piece of work at a time under each name: over all tabs of a browser, within the app elsewhere. */
export const alone = <T>(name: string, work: () => Promise<T>): Promise<T> => {
  const locks = lockManager()
  if (locks) return locks.request(name, work) as Promise<T>
  const run = (tails.get(name) ?? Promise.resolve()).then(work)
  const tail = run
    .catch(() => undefined)
    .then(() => {
      if (tails.get(name) === tail) tails.delete(name)
    })
  tails.set(name, tail)
  return run
}

/** As `alone`, but whoever comes second doesn't wait: they get `whenTaken`. */
export const aloneOrNot = async <T>(name: string, work: () => Promise<T>, whenTaken: T): Promise<T> => {
  const locks = lockManager()
  if (!locks) return tails.has(name) ? whenTaken : alone(name, work)
  const options = { ifAvailable: true }
  return locks.request(name, options, (lock) => (lock ? work() : whenTaken)) as Promise<T>
}

/** Whether somebody is at work under the name at this moment. */
export const isTaken = async (name: string) => {
  const held = (await lockManager()?.query())?.held
  return held ? held.some((lock) => lock.name === name) : tails.has(name)
}

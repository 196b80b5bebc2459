const tails = new Map<string, Promise<unknown>>()

const lockManager = () => (globalThis.navigator as { locks?: LockManager } | undefined)?.locks

/**
 * A browser that grants a lock while the page stands still, as under a system dialog or while a window opens, fails
 * instead of beginning the work: then the lock is asked for again. Where there can be none, it says so in an error of
 * its own kind.
 */
const whenGranted = async <T>(
  locks: LockManager,
  name: string,
  options: LockOptions,
  work: (lock: Lock | null) => T | Promise<T>,
): Promise<T> => {
  let hasBegun = false
  try {
    return await locks.request(name, options, (lock) => {
      hasBegun = true
      return work(lock)
    })
  } catch (error) {
    if (hasBegun || error instanceof DOMException) throw error
    return whenGranted(locks, name, options, work)
  }
}

/** One piece of work at a time under each name: over all tabs of a browser, within the app elsewhere. */
export const alone = <T>(name: string, work: () => Promise<T>): Promise<T> => {
  const locks = lockManager()
  if (locks) return whenGranted(locks, name, {}, work)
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
  return whenGranted(locks, name, { ifAvailable: true }, (lock) => (lock ? work() : whenTaken))
}

/** The names with this beginning under which somebody is at work at this moment. */
export const takenNames = async (beginning: string) => {
  const held = (await lockManager()?.query())?.held?.map(({ name }) => name ?? '')
  return (held ?? [...tails.keys()]).filter((name) => name.startsWith(beginning))
}

/** Whether somebody is at work under the name at this moment. */
export const isTaken = async (name: string) => (await takenNames(name)).includes(name)

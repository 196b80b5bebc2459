/** Loads code that isn't there from the start. A phone has all of it installed. */
export const loadCode = <T>(load: () => Promise<T>) => load()

/** Calls back when code that couldn't be loaded may come after all. */
export const onceReachable = (_react: () => void) => () => undefined

const pauses = [400, 1600]
const reloadedFor = 'reloaded-for'

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/** The file that the bundler's loader asked for. */
const fileOf = (error: unknown) =>
  error instanceof Error && 'request' in error && typeof error.request === 'string'
    ? error.request
    : undefined

/** A release takes the files of the one before it away. */
const isGone = async (file: string) => {
  const answer = await fetch(file, { cache: 'no-store' }).catch(() => undefined)
  return answer?.status === 404 || answer?.status === 410
}

/** Loads the page anew, with the code of today. Once for each file: a second time wouldn't help either. */
const startAnew = (file: string) => {
  if (sessionStorage.getItem(reloadedFor) === file) return false
  sessionStorage.setItem(reloadedFor, file)
  location.reload()
  return true
}

/** Loads code that lies in a file of its own. A bad connection gets further chances. */
export const loadCode = async <T>(load: () => Promise<T>): Promise<T> => {
  for (const pause of pauses) {
    try {
      return await load()
    } catch (error) {
      const file = fileOf(error)
      // Nothing may happen any more until the new page is there.
      if (file && (await isGone(file)) && startAnew(file)) return new Promise(() => undefined)
      await wait(pause)
    }
  }
  return load()
}

/** Calls back when code that couldn't be loaded may come after all. */
export const onceReachable = (react: () => void) => {
  window.addEventListener('online', react)
  return () => window.removeEventListener('online', react)
}

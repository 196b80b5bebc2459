let end: () => void = () => undefined

/** Settles when the splash has gone, for what should not open beneath it. */
export const splashEnded = new Promise<void>((resolve) => {
  end = resolve
})

export const endSplash = () => end()

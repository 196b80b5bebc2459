import { afterNextFrame } from './after-next-frame'

let tell: () => void = () => undefined

/** Settles when the first screen can be seen. Code for what lies out of sight waits for it, so as not to be in the way. */
export const firstDraw = new Promise<void>((resolve) => {
  tell = resolve
})

export const endFirstDraw = () => afterNextFrame(() => tell())

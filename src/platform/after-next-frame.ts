/** Does what can wait until the shopper sees the answer to what was done just now. */
export const afterNextFrame = (action: () => void) =>
  requestAnimationFrame(() => requestAnimationFrame(action))

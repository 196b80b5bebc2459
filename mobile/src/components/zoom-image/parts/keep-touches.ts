/** An iPhone's row is swiped by touches that the picture in it takes, unless it is held. */
export function keepTouches(_box: unknown, zoomed: boolean, holdRow?: (held: boolean) => void) {
  if (!zoomed) return undefined
  holdRow?.(true)
  return () => holdRow?.(false)
}

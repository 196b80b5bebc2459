/** Stops the browser from scrolling or enlarging the page with touches that are meant for the picture. */
export function keepTouches(box: unknown, zoomed: boolean, _holdRow?: unknown) {
  if (!(box instanceof HTMLElement)) return undefined
  const keep = (event: TouchEvent) => {
    if ((zoomed || event.touches.length > 1) && event.cancelable) event.preventDefault()
  }
  // A passive listener, which is what the component's own would be, can't prevent anything.
  box.addEventListener('touchmove', keep, { passive: false })
  // Nor does a mouse swipe the row around an enlarged picture.
  const hold = (event: Event) => {
    if (zoomed) event.stopPropagation()
  }
  box.addEventListener('pointerdown', hold)
  return () => {
    box.removeEventListener('touchmove', keep)
    box.removeEventListener('pointerdown', hold)
  }
}

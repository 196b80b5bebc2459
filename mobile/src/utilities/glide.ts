const running = new WeakMap<HTMLElement, number>()

/** Ends a movement of the row where it is; the browser then snaps it. */
export function stopGliding(row: HTMLElement) {
  const frame = running.get(row)
  if (frame === undefined) return
  cancelAnimationFrame(frame)
  running.delete(row)
  row.style.scrollSnapType = 'x mandatory'
}

/** Scrolls a snapping row in the given time; a browser's own smooth scrolling has no duration. */
export function glide(row: HTMLElement, left: number, duration: number) {
  stopGliding(row)
  const from = row.scrollLeft
  const target = Math.max(0, Math.min(left, row.scrollWidth - row.clientWidth))
  if (!duration || Math.abs(target - from) < 1) {
    row.style.scrollSnapType = 'x mandatory'
    row.scrollLeft = target
    return
  }
  // Snapping would pull each step back.
  row.style.scrollSnapType = 'none'
  const start = performance.now()
  const step = (now: number) => {
    const share = Math.min(1, Math.max(0, (now - start) / duration))
    row.scrollLeft = from + (target - from) * (1 - (1 - share) ** 3)
    if (share < 1) running.set(row, requestAnimationFrame(step))
    else stopGliding(row)
  }
  running.set(row, requestAnimationFrame(step))
}

import { glide, stopGliding } from './glide'

const threshold = 10

/** Lets a mouse swipe a row that snaps every `interval`, as a finger does. Returns what undoes it. */
export function dragToScroll(row: HTMLElement, interval: number, duration: () => number) {
  const end = new AbortController()
  const listen = { signal: end.signal }
  let drag: { x: number; left: number; moved: boolean } | undefined

  row.addEventListener('touchstart', () => stopGliding(row), { ...listen, passive: true })
  row.addEventListener('wheel', () => stopGliding(row), { ...listen, passive: true })
  // Or the browser drags the picture.
  row.addEventListener('dragstart', (event) => event.preventDefault(), listen)
  row.addEventListener(
    'pointerdown',
    (event) => {
      if (event.pointerType === 'mouse' && event.button === 0)
        drag = { x: event.clientX, left: row.scrollLeft, moved: false }
    },
    listen,
  )
  window.addEventListener(
    'pointermove',
    (event) => {
      if (!drag) return
      const way = event.clientX - drag.x
      if (!drag.moved) {
        if (Math.abs(way) < threshold) return
        stopGliding(row)
        drag.moved = true
        row.style.scrollSnapType = 'none'
        row.style.userSelect = 'none'
      }
      row.scrollLeft = drag.left - way
    },
    listen,
  )
  const release = () => {
    const { moved, left } = drag ?? { moved: false, left: 0 }
    drag = undefined
    if (!moved) return
    row.style.userSelect = ''
    const way = row.scrollLeft - left
    const place = row.scrollLeft / interval
    // A short swipe is enough to get to the neighbour.
    const target = way > 0 ? Math.ceil(place - 0.15) : Math.floor(place + 0.15)
    glide(row, way === 0 ? left : target * interval, duration())
    // The press that ends a swipe is no press on an item.
    const swallow = (event: Event) => {
      event.preventDefault()
      event.stopPropagation()
    }
    window.addEventListener('click', swallow, { capture: true, once: true })
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }))
  }
  window.addEventListener('pointerup', release, listen)
  window.addEventListener('pointercancel', release, listen)
  return () => {
    end.abort()
    stopGliding(row)
  }
}

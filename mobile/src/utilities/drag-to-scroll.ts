import { glide, stopGliding } from './glide'

const threshold = 10

/** The press that ends a swipe is no press on an item. */
function swallowClick() {
  const swallow = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  window.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }))
}

/** Lets a mouse swipe a row that snaps every `interval`, as a finger does. Returns what undoes it. */
export function dragToScroll(row: HTMLElement, interval: number, duration: number) {
  let drag: { x: number; left: number; moved: boolean } | undefined

  const stop = () => stopGliding(row)
  // Or the browser drags the picture.
  const keepPicture = (event: Event) => event.preventDefault()
  const press = (event: PointerEvent) => {
    if (event.pointerType === 'mouse' && event.button === 0)
      drag = { x: event.clientX, left: row.scrollLeft, moved: false }
  }
  const move = (event: PointerEvent) => {
    if (!drag) return
    const way = event.clientX - drag.x
    if (!drag.moved) {
      if (Math.abs(way) < threshold) return
      stop()
      drag.moved = true
      row.style.scrollSnapType = 'none'
      row.style.userSelect = 'none'
    }
    row.scrollLeft = drag.left - way
  }
  const release = () => {
    const { moved, left } = drag ?? { moved: false, left: 0 }
    drag = undefined
    if (!moved) return
    row.style.userSelect = ''
    const way = row.scrollLeft - left
    const place = row.scrollLeft / interval
    // A short swipe is enough to get to the neighbour.
    const target = way > 0 ? Math.ceil(place - 0.15) : Math.floor(place + 0.15)
    glide(row, way === 0 ? left : target * interval, duration)
    swallowClick()
  }

  row.addEventListener('touchstart', stop, { passive: true })
  row.addEventListener('wheel', stop, { passive: true })
  row.addEventListener('dragstart', keepPicture)
  row.addEventListener('pointerdown', press)
  window.addEventListener('pointermove', move)
  window.addEventListener('pointerup', release)
  window.addEventListener('pointercancel', release)
  return () => {
    stop()
    row.removeEventListener('touchstart', stop)
    row.removeEventListener('wheel', stop)
    row.removeEventListener('dragstart', keepPicture)
    row.removeEventListener('pointerdown', press)
    window.removeEventListener('pointermove', move)
    window.removeEventListener('pointerup', release)
    window.removeEventListener('pointercancel', release)
  }
}

import { useEffect, useEffectEvent, useLayoutEffect, useRef, type RefObject } from 'react'

const reachable =
  'a[href], button:not(:disabled), input:not(:disabled), select:not(:disabled), textarea:not(:disabled), [tabindex="0"]'

/** Keeps the keyboard inside the modal while it is open, and hands the focus back to its opener after. */
export function useModalFocus(layer: RefObject<unknown>, onDismiss: () => void) {
  const pressKey = useEffectEvent((event: KeyboardEvent) => {
    const box = layer.current as HTMLElement
    const active = document.activeElement
    // A sheet or an alert above the modal has the keyboard to itself.
    if (event.defaultPrevented || (active && active !== document.body && !box.contains(active))) return
    if (event.key === 'Escape') {
      event.preventDefault()
      onDismiss()
    } else if (event.key === 'Tab') {
      const stops = [...box.querySelectorAll<HTMLElement>(reachable)].filter((stop) => stop.tabIndex >= 0)
      const edge = event.shiftKey ? stops[0] : stops.at(-1)
      if (active !== edge && active !== box && active !== document.body) return
      event.preventDefault()
      const next = event.shiftKey ? stops.at(-1) : stops[0]
      next?.focus()
    }
  })

  // What the modal holds may take the focus before the modal does.
  const opener = useRef<Element>(null)
  useLayoutEffect(() => {
    opener.current = document.activeElement
  }, [])

  useEffect(() => {
    const box = layer.current as HTMLElement
    const layerAround = box.closest('[aria-modal]')
    if (layerAround !== box && box.ariaLabel) layerAround?.setAttribute('aria-label', box.ariaLabel)
    box.setAttribute('tabindex', '-1')
    box.style.setProperty('outline', 'none')
    box.focus({ preventScroll: true })
    const listen = (event: KeyboardEvent) => pressKey(event)
    document.addEventListener('keydown', listen)
    return () => {
      document.removeEventListener('keydown', listen)
      const active = document.activeElement
      if (active && active !== document.body && !box.contains(active)) return
      if (opener.current instanceof HTMLElement) opener.current.focus({ preventScroll: true })
    }
  }, [layer])
}

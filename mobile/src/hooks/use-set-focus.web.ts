import { useEffect, type RefObject } from 'react'

/** Moves the focus to the element, so that a screen reader reads what has just appeared. */
export function useSetFocus(ref: RefObject<unknown>) {
  useEffect(() => {
    const element = ref.current
    if (!(element instanceof HTMLElement)) return
    if (!element.hasAttribute('tabindex')) element.tabIndex = -1
    element.focus({ preventScroll: true })
  }, [ref])
}

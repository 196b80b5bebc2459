import { useEffect, useEffectEvent, type RefObject } from 'react'

/** Calls `onChange` when an element comes within `margin` of what `scroller` shows, and when it leaves. */
export function useNearness(
  element: RefObject<Element | null>,
  scroller: RefObject<Element | null>,
  margin: string,
  onChange: (entry: IntersectionObserverEntry) => void,
) {
  const tell = useEffectEvent(onChange)
  useEffect(() => {
    if (!element.current) return undefined
    const observer = new IntersectionObserver(
      (entries) => {
        const last = entries.at(-1)
        // Nothing has a width on a screen that lies hidden below another: there all stays as it was.
        if (last?.boundingClientRect.width) tell(last)
      },
      { root: scroller.current, rootMargin: `${margin} 0px` },
    )
    observer.observe(element.current)
    return () => observer.disconnect()
  }, [element, scroller, margin])
}

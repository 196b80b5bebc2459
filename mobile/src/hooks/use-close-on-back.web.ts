import { useEffect, useEffectEvent } from 'react'

/** What opens a layer may open a page with it, which takes a moment; so does the page before. */
const drawingTime = 500

const shownPage = () =>
  [...document.querySelectorAll('[role=main]')].findLast((page) => page.checkVisibility())

/** Heard before the navigation hears it: a page that the app has left by itself is gone by then. */
let pageBefore: Element | undefined
globalThis.window?.addEventListener('popstate', () => (pageBefore = shownPage()), { capture: true })

/**
 * A browser's "back" belongs to its history: a layer goes with the page that it lies over. Steps that leave the page as
 * it is, such as those that only close a menu, leave the layer open.
 */
export function useCloseOnBack(isOpen: boolean, close: (isPageLeft: boolean) => void) {
  const closeLayer = useEffectEvent(close)
  useEffect(() => {
    if (!isOpen) return undefined
    let page = shownPage()
    let timer = setTimeout(() => (page = shownPage()), drawingTime)
    const look = () => {
      if (page && !page.checkVisibility()) closeLayer(true)
    }
    const step = () => {
      if (pageBefore !== page) return
      look()
      clearTimeout(timer)
      timer = setTimeout(look, drawingTime)
    }
    window.addEventListener('popstate', step)
    return () => {
      window.removeEventListener('popstate', step)
      clearTimeout(timer)
    }
  }, [isOpen])
}

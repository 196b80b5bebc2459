const appName = 'Tovenwick'
const settlingTime = 3000
/** To ask what is shown before the browser has drawn it would make it lay out the page twice. */
const drawingTime = 50

/** What lies over the pages, and gives the focus back by itself. */
const overlay = '[role=dialog], [role=navigation]'

const isShown = (element: Element | null | undefined) =>
  Boolean(element && element !== document.body && element.isConnected && element.checkVisibility())

/** The element itself, or what a page that was drawn anew has in its place. */
const sameIn = (page: HTMLElement, element: HTMLElement) => {
  if (isShown(element)) return element
  const { tagName, textContent, ariaLabel } = element
  return [...page.querySelectorAll<HTMLElement>(tagName)].find(
    (other) => other.textContent === textContent && other.ariaLabel === ariaLabel,
  )
}

const focus = (element: HTMLElement) => {
  if (!element.matches('a, button, input, [tabindex]')) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

type Entry = {
  pressed: HTMLElement | undefined
  /** What the page is called; without it, as its heading says. */
  name: string | undefined
}

let hasEntered = false

/**
 * Names the browser's page, if need be after its heading, which may come late and change, and puts the focus there; on
 * the way back, on what was pressed. Gives what ends it, and tells what was pressed last.
 */
export const enterPage = (page: HTMLElement, { pressed, name: ownName }: Entry) => {
  // The app's first page is read from its top.
  let isSettled = !hasEntered
  hasEntered = true
  let last: HTMLElement | undefined
  let returnTo = pressed
  let heard: string | undefined
  let seen: Element | null = null
  const timers: ReturnType<typeof setTimeout>[] = []

  const look = ({ isLate = false } = {}) => {
    const heading = page.querySelector<HTMLElement>('h1, h2, h3, [role=heading]')
    const name = heading?.textContent?.trim()
    const shownName = ownName ?? name
    const title = shownName ? `${shownName} | ${appName}` : appName
    if (document.title !== title) document.title = title

    // A step that took the place of the one before, and what was pressed with it, is entered like a page.
    const isOther = name !== heard || heading !== seen
    if (isSettled && isOther && last && !isShown(last)) {
      isSettled = false
      returnTo = undefined
      timers.push(setTimeout(() => (isSettled = true), settlingTime))
    }
    heard = name
    seen = heading

    // For a while, what has the focus may be drawn anew, and lose it.
    if (heading && timers.length < 2) timers.push(setTimeout(() => (isSettled = true), settlingTime))
    const { activeElement } = document
    // Whoever is typing, or pressed something that is still there, stays where they are.
    if (isSettled || (activeElement !== page && isShown(activeElement))) return
    let target = returnTo ? sameIn(page, returnTo) : (heading ?? (ownName ? page : undefined))
    if (isLate) target ??= heading ?? page
    if (target && target !== activeElement) focus(target)
  }
  timers.push(setTimeout(() => look({ isLate: true }), settlingTime))
  let next: ReturnType<typeof setTimeout> | undefined
  const lookSoon = () => {
    next ??= setTimeout(() => {
      next = undefined
      look()
    }, drawingTime)
  }
  const observer = new MutationObserver(lookSoon)
  observer.observe(page, { childList: true, subtree: true, characterData: true })
  lookSoon()

  const remember = ({ target }: FocusEvent) => {
    if (target instanceof HTMLElement && !target.closest(overlay)) last = target
  }
  document.addEventListener('focusin', remember)
  return () => {
    observer.disconnect()
    clearTimeout(next)
    for (const timer of timers) clearTimeout(timer)
    document.removeEventListener('focusin', remember)
    return last
  }
}

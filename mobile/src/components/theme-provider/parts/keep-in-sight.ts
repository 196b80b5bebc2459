const isRow = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)

/**
 * Moves a sideways row so that all of the card shows that the keyboard has reached. Browsers are content with a part of
 * it. Returns what ends it.
 */
export function keepInSight() {
  const enter = ({ target }: FocusEvent) => {
    if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return
    let row = target.parentElement
    while (row && !isRow(row)) row = row.parentElement
    const card = [...(row?.firstElementChild?.children ?? [])].find((child) => child.contains(target))
    if (!row || !card) return
    const seen = row.getBoundingClientRect()
    const { left, right } = card.getBoundingClientRect()
    if (left >= seen.left && right <= seen.right) return
    const margin = Number.parseFloat(getComputedStyle(row).scrollPaddingLeft) || 0
    row.scrollLeft += left - seen.left - margin
  }

  window.addEventListener('focusin', enter)
  return () => window.removeEventListener('focusin', enter)
}

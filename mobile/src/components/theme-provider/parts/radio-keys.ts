const steps = new Map([
  ['ArrowDown', 1],
  ['ArrowRight', 1],
  ['ArrowUp', -1],
  ['ArrowLeft', -1],
])

const isRadio = (element: unknown): element is HTMLElement =>
  element instanceof HTMLElement && element.role === 'radio'

/** The radios among which one is chosen, without those that can't be. */
const groupOf = (radio: HTMLElement) => {
  const group = radio.closest('[role=radiogroup]')
  // A choice may open another one below it, which is a group of its own.
  return [...(group?.querySelectorAll<HTMLElement>('[role=radio]') ?? [radio])].filter(
    (other) =>
      other.closest('[role=radiogroup]') === group &&
      other.ariaDisabled !== 'true' &&
      other.checkVisibility(),
  )
}

/**
 * Gives drawn radios the keys of a browser's own: arrows choose the next one, and Tab stops at a group only once, at
 * the one that is chosen. Returns what ends it.
 */
export function radioKeys() {
  let isTab = false

  const press = (event: KeyboardEvent) => {
    const { key, target } = event
    isTab = key === 'Tab'
    if (!isRadio(target) || event.altKey || event.ctrlKey || event.metaKey) return
    const group = groupOf(target)
    const step = steps.get(key)
    if (step) {
      const next = group.at((group.indexOf(target) + step) % group.length)
      event.preventDefault()
      next?.focus()
      next?.click()
    } else if (isTab) {
      // Out of the way while the browser looks for its next stop.
      const others = group.filter((other) => other !== target)
      for (const other of others) other.tabIndex = -1
      setTimeout(() => {
        for (const other of others) other.tabIndex = 0
      })
    }
  }

  const enter = ({ target, relatedTarget }: FocusEvent) => {
    if (!isTab || !isRadio(target)) return
    isTab = false
    const group = groupOf(target)
    if (isRadio(relatedTarget) && group.includes(relatedTarget)) return
    const chosen = group.find((radio) => radio.ariaChecked === 'true')
    if (chosen !== target) (chosen ?? group[0])?.focus()
  }

  window.addEventListener('keydown', press, { capture: true })
  window.addEventListener('focusin', enter)
  return () => {
    window.removeEventListener('keydown', press, { capture: true })
    window.removeEventListener('focusin', enter)
  }
}

const steps = new Map([
  ['ArrowDown', 1],
  ['ArrowRight', 1],
  ['ArrowUp', -1],
  ['ArrowLeft', -1],
])

const groups = '[role=radiogroup]'

/** The radios among which one is chosen, without those that can't be. */
const radiosOf = (group: Element) =>
  // A choice may open another one below it, which is a group of its own.
  [...group.querySelectorAll<HTMLElement>('[role=radio]')].filter(
    (radio) => radio.closest(groups) === group && radio.ariaDisabled !== 'true' && radio.checkVisibility(),
  )

/** Where Tab doesn't stop: at a group's other radios, though fields may stand between them. */
const passedBy = (target: EventTarget | null) =>
  [...document.querySelectorAll(groups)].flatMap((group) => {
    const radios = radiosOf(group)
    const stop =
      radios.find((radio) => radio === target) ??
      radios.find((radio) => radio.ariaChecked === 'true') ??
      radios[0]
    return radios.filter((radio) => radio !== stop)
  })

/**
 * Gives drawn radios the keys of a browser's own: arrows choose the next one, and Tab stops at a group only once, at
 * the one that is chosen. Returns what ends it.
 */
export function radioKeys() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event
    if (event.altKey || event.ctrlKey || event.metaKey) return
    if (key === 'Tab') {
      // Out of the way while the browser looks for its next stop.
      const passed = passedBy(target)
      for (const radio of passed) radio.tabIndex = -1
      setTimeout(() => {
        for (const radio of passed) radio.tabIndex = 0
      })
      return
    }
    const step = steps.get(key)
    if (!step || !(target instanceof HTMLElement) || target.role !== 'radio') return
    const group = target.closest(groups)
    const radios = group ? radiosOf(group) : []
    const next = radios.at((radios.indexOf(target) + step) % radios.length)
    event.preventDefault()
    next?.focus()
    next?.click()
  }

  window.addEventListener('keydown', press, { capture: true })
  return () => window.removeEventListener('keydown', press, { capture: true })
}

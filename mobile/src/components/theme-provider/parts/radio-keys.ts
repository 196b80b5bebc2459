const stepsOfTabs = new Map([
  ['ArrowRight', 1],
  ['ArrowLeft', -1],
])
const stepsOfRadios = new Map([...stepsOfTabs, ['ArrowDown', 1], ['ArrowUp', -1]])

const groups = '[role=radiogroup], [role=tablist]'
const choices = '[role=radio], [role=tab]'

/** The radios or tabs among which one is chosen, without those that can't be. */
const choicesOf = (group: Element) =>
  // A choice may open another one below it, which is a group of its own.
  [...group.querySelectorAll<HTMLElement>(choices)].filter(
    (choice) =>
      choice.closest(groups) === group && choice.ariaDisabled !== 'true' && choice.checkVisibility(),
  )

const isChosen = ({ ariaChecked, ariaSelected }: HTMLElement) =>
  ariaChecked === 'true' || ariaSelected === 'true'

/** A tab that leads to another page is followed like any link. */
const isLink = (choice: HTMLElement) => choice.hasAttribute('href')

/** Where Tab doesn't stop: at a group's other choices, though fields may stand between them. */
const passedBy = (target: EventTarget | null) =>
  [...document.querySelectorAll(groups)].flatMap((group) => {
    const all = choicesOf(group)
    const stop = all.find((choice) => choice === target) ?? all.find(isChosen) ?? all[0]
    return all.filter((choice) => choice !== stop && !isLink(choice))
  })

/**
 * Gives drawn radios and tabs the keys of a browser's own radios: arrows choose the next one, and Tab stops at a group
 * only once, at the one that is chosen. Past tabs, up and down scroll the page. Returns what ends it.
 */
export function radioKeys() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event
    if (event.altKey || event.ctrlKey || event.metaKey) return
    if (key === 'Tab') {
      // Out of the way while the browser looks for its next stop.
      const passed = passedBy(target)
      for (const choice of passed) choice.tabIndex = -1
      setTimeout(() => {
        for (const choice of passed) choice.tabIndex = 0
      })
      return
    }
    if (!(target instanceof HTMLElement) || !target.matches(choices)) return
    const step = (target.matches('[role=tab]') ? stepsOfTabs : stepsOfRadios).get(key)
    if (!step) return
    const group = target.closest(groups)
    const all = group ? choicesOf(group) : []
    const next = all.at((all.indexOf(target) + step) % all.length)
    event.preventDefault()
    next?.focus()
    if (next && !isLink(next)) next.click()
  }

  window.addEventListener('keydown', press, { capture: true })
  return () => window.removeEventListener('keydown', press, { capture: true })
}

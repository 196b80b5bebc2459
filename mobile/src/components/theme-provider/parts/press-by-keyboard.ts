const bySpace = new Set(['radio', 'checkbox', 'switch', 'tab', 'option', 'menuitem', 'link'])

/**
 * Browsers press only their own buttons and links by keyboard. This does the same for everything that says it is
 * one, wherever it is drawn. Returns what ends it.
 */
export function pressByKeyboard() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event
    if (!(target instanceof HTMLElement) || target.matches('a[href], button, input, select, textarea')) return
    const role = target.getAttribute('role') ?? ''
    if (key === ' ' ? !bySpace.has(role) : key !== 'Enter' || role !== 'link') return
    event.preventDefault()
    // The control's own keys would press it a second time.
    event.stopPropagation()
    if (!event.repeat && target.ariaDisabled !== 'true') target.click()
  }
  window.addEventListener('keydown', press, { capture: true })
  return () => window.removeEventListener('keydown', press, { capture: true })
}

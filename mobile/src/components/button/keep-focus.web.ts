/**
 * A button that is switched off while it has the focus loses it, and whoever uses the keyboard their place. Its
 * spinner, once drawn, switches the element on again; it still says that it is disabled, and takes no press.
 */
export const keepFocus = (spinner: unknown) => {
  const button = spinner instanceof HTMLElement ? spinner.closest('button') : null
  if (button) button.disabled = false
}

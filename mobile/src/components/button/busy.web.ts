/** An element that is switched off loses the focus, and whoever uses the keyboard their place. */
export const isOffWhileBusy = false

/** Says by the spinner's button that it takes no press for now. */
export const markBusy = (spinner: unknown) => {
  const button = spinner instanceof HTMLElement ? spinner.closest('button') : null
  button?.setAttribute('aria-disabled', 'true')
  return () => button?.removeAttribute('aria-disabled')
}

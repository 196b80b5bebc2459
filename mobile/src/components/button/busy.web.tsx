/** An element that is switched off loses the focus, and whoever uses the keyboard their place. */
export const isOffWhileBusy = false

const mark = (element: HTMLElement) => {
  const button = element.closest('button')
  button?.setAttribute('aria-disabled', 'true')
  return () => {
    if (!button?.disabled) button?.removeAttribute('aria-disabled')
  }
}

/** Says of the button around it that it takes no press for now. */
export const BusyMark = () => <span hidden ref={mark} />

import { useEffect, useRef } from 'react'

import type { BlockingAlertProps } from './types'

const style = `
  .blocking-alert { border: 0; border-radius: 16px; padding: 24px; box-sizing: border-box; max-width: min(360px, calc(100vw - 48px));
    font: 16px/1.5 Nunito_400Regular, system-ui, sans-serif; color: #002828; box-shadow: 0 8px 32px #0003 }
  .blocking-alert::backdrop { background: #00282899 }
  .blocking-alert h2 { margin: 0 0 8px; font: 800 20px/1.3 Nunito_800ExtraBold, system-ui, sans-serif }
  .blocking-alert p { margin: 0 0 24px }
  .blocking-alert button { width: 100%; min-height: 48px; border: 0; border-radius: 24px; background: #00871e;
    color: #fff; font: 700 16px Nunito_700Bold, system-ui, sans-serif; cursor: pointer }
  .blocking-alert button:hover { background: #006b18 }
  .blocking-alert button:focus-visible { outline: 3px solid #0059ab; outline-offset: 2px }
`

/**
 * An alert that only its button closes. It is shown when the app itself has failed, so it needs nothing but
 * the browser: no theme, no store, no design system.
 */
export function BlockingAlert({ title, message, buttonTitle, onPress }: BlockingAlertProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  useEffect(() => dialog.current?.showModal(), [])
  return (
    <dialog
      ref={dialog}
      className="blocking-alert"
      role="alertdialog"
      aria-labelledby="blocking-alert-title"
      aria-describedby="blocking-alert-message"
      onCancel={(event) => event.preventDefault()}
      // Browsers let a second Escape through.
      onKeyDown={(event) => event.key === 'Escape' && event.preventDefault()}
    >
      <style>{style}</style>
      <h2 id="blocking-alert-title">{title}</h2>
      <p id="blocking-alert-message">{message}</p>
      <button type="button" onClick={onPress}>
        {buttonTitle}
      </button>
    </dialog>
  )
}

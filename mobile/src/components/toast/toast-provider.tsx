import { createContext, use, useRef, useState, type ReactNode } from 'react'

import { Toasts } from './parts/toasts'
import type { ToastHandle } from './types'

export const ToastContext = createContext({} as ToastHandle)

/** Offers toasts to everything below it. A sheet mounts its own, so that its toasts are drawn within it. */
export function ToastProvider({ children }: { children?: ReactNode }) {
  const nested = 'show' in use(ToastContext)
  const toasts = useRef<ToastHandle>(null)
  // The same from the start: another one later would draw every screen again.
  const [handle] = useState<ToastHandle>({ show: (options) => toasts.current?.show(options) })
  return (
    <ToastContext value={handle}>
      {children}
      <Toasts ref={toasts} belowStatusBar={!nested} />
    </ToastContext>
  )
}

export const useToast = () => use(ToastContext)

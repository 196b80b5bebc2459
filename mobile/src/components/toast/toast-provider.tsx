import { createContext, use, useState, type ReactNode } from 'react'

import { Toasts } from './parts/toasts'
import type { ToastHandle } from './types'

export const ToastContext = createContext({} as ToastHandle)

/** The handle stays the same from the start: another one later would draw every screen again. */
const createHandle = () => {
  let toasts: ToastHandle | null = null
  const handle: ToastHandle = { show: (options) => toasts?.show(options) }
  const publish = (mounted: ToastHandle | null) => {
    toasts = mounted
  }
  return { handle, publish }
}

/** Offers toasts to everything below it. A sheet mounts its own, so that its toasts are drawn within it. */
export function ToastProvider({ children }: { children?: ReactNode }) {
  const nested = 'show' in use(ToastContext)
  const [{ handle, publish }] = useState(createHandle)
  return (
    <ToastContext value={handle}>
      {children}
      <Toasts ref={publish} belowStatusBar={!nested} />
    </ToastContext>
  )
}

export const useToast = () => use(ToastContext)

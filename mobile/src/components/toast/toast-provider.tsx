import { createContext, use, useState, type ReactNode } from 'react'

import { Toasts } from './parts/toasts'
import type { ToastHandle } from './types'

export const ToastContext = createContext({} as ToastHandle)

/** Offers toasts to everything below it. A sheet mounts its own, so that its toasts are drawn within it. */
export function ToastProvider({ children }: { children?: ReactNode }) {
  const nested = 'show' in use(ToastContext)
  const [handle, setHandle] = useState({} as ToastHandle)
  const [publish] = useState(() => (mounted: ToastHandle | null) => {
    if (mounted) setHandle(mounted)
  })
  return (
    <ToastContext value={handle}>
      {children}
      <Toasts ref={publish} belowStatusBar={!nested} />
    </ToastContext>
  )
}

export const useToast = () => use(ToastContext)

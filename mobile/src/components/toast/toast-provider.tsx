import { createContext, use, type ReactNode } from 'react'

import { useMadeFor } from '../../hooks/use-made-for'
import { Toasts } from './parts/toasts'
import type { ToastHandle } from './types'

export const ToastContext = createContext({} as ToastHandle)

/** The handle stays the same for one audience: each new one draws every screen again. */
const createHandle = () => {
  let toasts: ToastHandle | null = null
  const handle: ToastHandle = { show: (options) => toasts?.show(options) }
  const publish = (mounted: ToastHandle | null) => {
    toasts = mounted
  }
  return { handle, publish }
}

/**
 * Offers toasts to everything below it. A sheet mounts its own, so that its toasts are drawn within it. With another
 * `audience`, nothing is told any more that the former one has asked for.
 */
export function ToastProvider({ audience = 0, children }: { audience?: number; children?: ReactNode }) {
  const outer = use(ToastContext)
  const nested = 'show' in outer
  const { handle, publish } = useMadeFor(nested ? outer : audience, createHandle)
  return (
    <ToastContext value={handle}>
      {children}
      <Toasts key={audience} ref={publish} belowStatusBar={!nested} />
    </ToastContext>
  )
}

export const useToast = () => use(ToastContext)

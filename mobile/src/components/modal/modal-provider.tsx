import { createContext, use, type ReactNode } from 'react'

import { useMadeFor } from '../../hooks/use-made-for'
import { Modal, type ModalHandle } from './modal'

export const ModalContext = createContext({} as ModalHandle)

/** The handle stays the same for one audience: each new one draws every screen again. */
const createHandle = () => {
  let modal: ModalHandle | null = null
  const handle: ModalHandle = {
    open: (options) => modal?.open(options),
    close: (callback) => modal?.close(callback),
  }
  const publish = (mounted: ModalHandle | null) => {
    modal = mounted
  }
  return { handle, publish }
}

/** Offers the app's one modal to everything below it. Another `audience` isn't shown what the former one has opened. */
export function ModalProvider({ audience = 0, children }: { audience?: number; children?: ReactNode }) {
  const { handle, publish } = useMadeFor(audience, createHandle)
  return (
    <ModalContext value={handle}>
      {children}
      <Modal key={audience} ref={publish} />
    </ModalContext>
  )
}

export const useModal = () => use(ModalContext)

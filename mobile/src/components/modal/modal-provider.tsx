import { createContext, use, useRef, useState, type ReactNode } from 'react'

import { Modal, type ModalHandle } from './modal'

export const ModalContext = createContext({} as ModalHandle)

/** Offers the app's one modal to everything below it. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const modal = useRef<ModalHandle>(null)
  // The same from the start: another one later would draw every screen again.
  const [handle] = useState<ModalHandle>({
    open: (options) => modal.current?.open(options),
    close: (callback) => modal.current?.close(callback),
  })
  return (
    <ModalContext value={handle}>
      {children}
      <Modal ref={modal} />
    </ModalContext>
  )
}

export const useModal = () => use(ModalContext)

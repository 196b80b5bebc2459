import { createContext, use, useState, type ReactNode } from 'react'

import { Modal, type ModalHandle } from './modal'

export const ModalContext = createContext({} as ModalHandle)

/** The handle stays the same from the start: another one later would draw every screen again. */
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

/** Offers the app's one modal to everything below it. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const [{ handle, publish }] = useState(createHandle)
  return (
    <ModalContext value={handle}>
      {children}
      <Modal ref={publish} />
    </ModalContext>
  )
}

export const useModal = () => use(ModalContext)

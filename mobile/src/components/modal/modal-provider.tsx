import { createContext, use, useState, type ReactNode } from 'react'

import { Modal, type ModalHandle } from './modal'

export const ModalContext = createContext({} as ModalHandle)

/** Offers the app's one modal to everything below it. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const [handle, setHandle] = useState({} as ModalHandle)
  const [publish] = useState(() => (mounted: ModalHandle | null) => {
    if (mounted) setHandle(mounted)
  })
  return (
    <ModalContext value={handle}>
      {children}
      <Modal ref={publish} />
    </ModalContext>
  )
}

export const useModal = () => use(ModalContext)

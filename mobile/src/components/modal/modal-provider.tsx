import { createContext, use, useState, type ReactNode } from 'react'

import { useMadeFor } from '../../hooks/use-made-for'
import { Beneath } from './beneath'
import { Modal, type ModalHandle } from './modal'

export const ModalContext = createContext({} as ModalHandle)

/** The handle stays the same for one audience: each new one draws every screen again. */
const createHandle = () => {
  let modal: ModalHandle | null = null
  const handle: ModalHandle = {
    open: (options) => modal?.open(options),
    close: (callback) => modal?.close(callback),
    dismiss: () => modal?.dismiss(),
  }
  const publish = (mounted: ModalHandle | null) => {
    modal = mounted
  }
  return { handle, publish }
}

/** Offers the app's one modal to everything below it. Another `audience` isn't shown what the former one has opened. */
export function ModalProvider({ audience = 0, children }: { audience?: number; children?: ReactNode }) {
  const { handle, publish } = useMadeFor(audience, createHandle)
  const [isCovered, setIsCovered] = useState(false)
  return (
    <ModalContext value={handle}>
      <Beneath isCovered={isCovered}>{children}</Beneath>
      <Modal key={audience} ref={publish} onCover={setIsCovered} />
    </ModalContext>
  )
}

export const useModal = () => use(ModalContext)

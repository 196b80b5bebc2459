import { useEffect, useRef } from 'react'

import { useModal } from '@/components/design-system'

import { useOneAtATime } from '../use-one-at-a-time'
import { Dialog, type DialogProps } from './dialog'

type Question = Pick<DialogProps, 'id' | 'title' | 'body' | 'confirmLabel' | 'cancelLabel' | 'testID'> & {
  /** The dialog stays, busy, until this has ended. */
  onConfirm: () => unknown
  onCancel?: () => unknown
}

/** A question in the app's modal, which closes once it is answered. `useConfirm` opens one that has no name. */
export function Confirmation({ onConfirm, onCancel, ...question }: Question) {
  const modal = useModal()
  // Closed while it was busy, it must not close the dialog that is shown by then.
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])
  const [confirm, isBusy] = useOneAtATime(async () => {
    try {
      await onConfirm()
    } finally {
      if (isShown.current) modal.close()
    }
  })
  return (
    <Dialog
      {...question}
      isLoading={isBusy}
      onConfirm={() => void confirm()}
      onCancel={() => {
        onCancel?.()
        modal.close()
      }}
    />
  )
}

/**
 * Asks before a step is taken: `confirm({ id, title, body, confirmLabel, cancelLabel, onConfirm })`. `onDismiss` runs
 * when the customer closes the dialog by its cross or beside it.
 */
export const useConfirm = () => {
  const modal = useModal()
  return ({ onDismiss, ...question }: Question & { onDismiss?: (() => void) | undefined }) =>
    modal.open({
      animation: 'fadeIn',
      onModalDismiss: onDismiss,
      children: <Confirmation key={question.id} {...question} />,
    })
}

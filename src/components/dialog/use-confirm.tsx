import { useEffect, useRef } from 'react'

import { useModal, type ModalHandle } from '@/components/design-system'

import { useOneAtATime } from '../use-one-at-a-time'
import { Dialog, type DialogProps } from './dialog'

type Question = Pick<DialogProps, 'id' | 'title' | 'body' | 'confirmLabel' | 'cancelLabel' | 'testID'> & {
  /** The dialog stays, busy, until this has ended. */
  onConfirm: () => unknown
  /** Runs when the customer closes the dialog by its cross or beside it. */
  onDismiss?: (() => void) | undefined
}

function Confirmation({
  modal,
  onConfirm,
  ...question
}: Omit<Question, 'onDismiss'> & { modal: ModalHandle }) {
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
      onCancel={() => modal.close()}
    />
  )
}

/** Asks before a step is taken: `confirm({ id, title, body, confirmLabel, cancelLabel, onConfirm })`. */
export const useConfirm = () => {
  const modal = useModal()
  return ({ onDismiss, ...question }: Question) =>
    modal.open({
      animation: 'fadeIn',
      onModalDismiss: onDismiss,
      children: <Confirmation key={question.id} modal={modal} {...question} />,
    })
}

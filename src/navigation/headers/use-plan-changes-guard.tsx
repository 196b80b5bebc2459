import { useStore } from 'react-redux'

import type { RootState } from '@/app/store'
import { useModal } from '@/components/design-system'
import { Confirmation } from '@/components/dialog/use-confirm'
import {
  clearManagePlanUpdatedItems,
  selectIsPlanUpdateLoading,
  selectManagePlanUpdatedItems,
} from '@/features/subscriptions/plan-changes-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useLeaveGuard } from './use-leave-guard'

type UnsavedChangesDialogProps = { handleClosePress: () => void; handleConfirmPress: () => unknown }

export function UnsavedChangesDialog({ handleClosePress, handleConfirmPress }: UnsavedChangesDialogProps) {
  const { under } = useTranslation()
  const text = under('Account.ManagePlanScreen.UnsavedChangesDialog')
  return (
    <Confirmation
      id="unsaved-changes"
      title={text('title')}
      body=""
      cancelLabel={text('cancelText')}
      confirmLabel={text('confirmText')}
      onCancel={handleClosePress}
      onConfirm={handleConfirmPress}
    />
  )
}

/**
 * Asks whether to save a plan's changes before its screen is left. `save` opens the next screen itself, and may do so
 * by the way that the customer was about to take. `stay` runs when the question is closed without an answer.
 */
export const usePlanChangesGuard = (save: (leave: () => void) => Promise<void>, stay?: () => void) => {
  const dispatch = useAppDispatch()
  const modal = useModal()
  const store = useStore<RootState>()
  // While they are being saved, there is nothing to ask.
  const isToBeAsked = (state: RootState) =>
    selectManagePlanUpdatedItems(state).length > 0 && !selectIsPlanUpdateLoading(state)

  useLeaveGuard(useAppSelector(isToBeAsked), (leave) => {
    // A save or the header's cross may have settled the changes since the last drawing.
    if (!isToBeAsked(store.getState())) {
      leave()
      return
    }
    const discard = () => {
      dispatch(clearManagePlanUpdatedItems())
      leave()
    }
    modal.open({
      animation: 'fadeIn',
      onModalDismiss: stay,
      children: <UnsavedChangesDialog handleClosePress={discard} handleConfirmPress={() => save(leave)} />,
    })
  })
}

import { useEffect } from 'react'

import { clearManagePlanUpdatedItems } from '@/features/subscriptions/plan-changes-slice'
import { useAppDispatch } from '@/store/hooks'

import { AccountHeader, type AccountHeaderProps } from './simple-headers'

/**
 * The header of a plan. Its cross drops unsaved changes without a question; every other way out asks, see
 * `usePlanChangesGuard`.
 */
export function ManagePlanHeader({ route }: AccountHeaderProps) {
  const dispatch = useAppDispatch()
  const dropChanges = () => void dispatch(clearManagePlanUpdatedItems())

  useEffect(() => {
    // They outlive a reload, and belong to one plan: none may reach the next one that is opened.
    dispatch(clearManagePlanUpdatedItems())
    return () => void dispatch(clearManagePlanUpdatedItems())
  }, [dispatch])

  return <AccountHeader route={route} onRightButtonPress={dropChanges} />
}

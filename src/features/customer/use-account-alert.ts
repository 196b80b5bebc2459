import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { setAccountAlert } from './account-slice'
import { getCustomerId, selectCustomerId } from './customer-slice'

const icons = { success: 'TickCircleFill', error: 'CrossCircleFill' } as const

/**
 * Shows how a step went in the banner over the account, now or when the customer is back there. Nobody else is told,
 * should they have signed out meanwhile.
 */
export const useAccountAlert = () => {
  const dispatch = useAppDispatch()
  const customerId = useAppSelector(selectCustomerId)
  return (theme: keyof typeof icons, label: string) => {
    if (dispatch(getCustomerId()) === customerId)
      dispatch(setAccountAlert({ theme, label, iconName: icons[theme] }))
  }
}

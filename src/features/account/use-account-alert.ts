import { useAppDispatch } from '@/store/hooks'

import { setAccountAlert } from '../customer/account-slice'

const icons = { success: 'TickCircleFill', error: 'CrossCircleFill' } as const

/** Shows how a step went in the banner over the account, now or when the customer is back there. */
export const useAccountAlert = () => {
  const dispatch = useAppDispatch()
  return (theme: keyof typeof icons, label: string) =>
    dispatch(setAccountAlert({ theme, label, iconName: icons[theme] }))
}

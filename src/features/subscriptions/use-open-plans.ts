import { setSelectedComponent } from '@/features/customer/account-slice'
import { useOpen } from '@/navigation/open'
import type { AccountStackParams } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

/** Leads to the customer's plans in the account, which tell the message that is given. */
export const useOpenPlans = () => {
  const dispatch = useAppDispatch()
  const open = useOpen()
  return (params?: AccountStackParams['AccountSelectorScreen']) => {
    dispatch(setSelectedComponent('petcarePlans'))
    open('AccountSelectorScreen', params)
  }
}

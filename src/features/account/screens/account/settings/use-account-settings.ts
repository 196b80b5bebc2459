/*
 * Supplies the settings cards with their handlers: some open a screen, one starts a password
 * change and one asks about deleting the account.
 */
import { setAccountAlert } from '@/features/customer/account-slice'
import { useAccountAlert } from '@/features/customer/use-account-alert'
import { useAuth } from '@/features/customer/use-auth'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useDeleteAccount } from './use-delete-account'

export const useAccountSettings = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const dispatch = useAppDispatch()
  const showAlert = useAccountAlert()
  const { changePassword } = useAuth()
  const { data: customer } = useGetCustomerQuery()

  // Two hooks are called inside this object, so it must be built on each render, with no early
  // return before it.
  return {
    t,
    showManagePassword: useAppSelector((state) => state.auth.b2cInstance === 'QDX'),
    // The old alert is cleared first, so that it doesn't stand beside the password change. Success
    // is told from the callback, not straight after the call.
    managePassword: () => {
      dispatch(setAccountAlert(null))
      void changePassword(() => showAlert('success', t('Account.alerts.changePasswordSuccess')))
    },
    openContactPreferences: () => open('ContactPreferences'),
    // The form starts from the record. With no customer loaded, or no primary address, the missing
    // values are passed as empty strings.
    editClubCard: () =>
      open('EditMyVipClubCardScreen', {
        postcode: customer?.deliveryAddresses.find(({ isPrimary }) => isPrimary)?.postcode ?? '',
        lastName: customer?.lastName ?? '',
        vipNumber: customer?.vipNumber ?? '',
      }),
    editCharity: () => open('EditMyVipCharityScreen'),
    deleteAccount: useDeleteAccount(),
  }
}

/*
 * Builds the handler behind the delete-account setting. After the customer confirms, deletion,
 * sign-out and the move to the home screen follow in turn, each awaited step ending before the
 * next begins.
 */
import { hasData } from '@/api/guards'
import { dialogTexts } from '@/components/dialog/dialog-texts'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useDeleteAccountMutation } from '@/features/customer/customer-api'
import { useAccountAlert } from '@/features/customer/use-account-alert'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

/** Asks, then has the account deleted. The customer stays signed in unless the retailer has taken the request. */
export const useDeleteAccount = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const confirm = useConfirm()
  const showAlert = useAccountAlert()
  const { signOut } = useAuth()
  const [deleteAccount] = useDeleteAccountMutation()
  return () =>
    confirm({
      id: 'delete-account',
      ...dialogTexts('Account.DeleteAccount'),
      onConfirm: async () => {
        // The mutation resolves on failure too, with an error in place of data, so the result is
        // tested instead of caught. Returning here skips the sign-out.
        if (!hasData(await deleteAccount())) return showAlert('error', t('Common.somethingWentWrong'))
        await signOut()
        return open('HomeScreen')
      },
    })
}

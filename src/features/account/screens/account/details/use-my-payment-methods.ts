import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { dialogTexts } from '@/components/dialog/dialog-texts'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import {
  useDeletePaymentCardMutation,
  useGetPaymentCardsQuery,
  useSetPrimaryCardMutation,
} from '@/features/checkout/payment-cards-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useAccountAlert } from '@/features/customer/use-account-alert'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export const useMyPaymentMethods = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const confirm = useConfirm()
  const showAlert = useAccountAlert()
  const isSignedIn = useIsSignedIn()
  const customerId = useAppSelector(selectCustomerId)
  const { currentData, isFetching, isError, refetch } = useGetPaymentCardsQuery(
    (isSignedIn && customerId) || skipToken,
  )
  const [setPrimaryCard] = useSetPrimaryCardMutation()
  const [deletePaymentCard] = useDeletePaymentCardMutation()
  const [selectedId, setSelectedId] = useState('')

  const [makeDefault] = useOneAtATime(async (cardId: string) => {
    const { error } = await setPrimaryCard(cardId)
    if (!error) return
    logErrorToAppInsights(error)
    showAlert('error', t('Common.somethingWentWrong'))
  })

  const remove = async (cardId: string) => {
    const { error } = await deletePaymentCard(cardId)
    if (error) {
      logErrorToAppInsights(error)
      showAlert('error', t('Account.alerts.removePaymentMethodError'))
    } else showAlert('success', t('Account.alerts.removePaymentMethodSuccess'))
  }

  return {
    t,
    paymentCards: currentData ?? [],
    isLoading: !currentData && (isFetching || !isSignedIn),
    hasFailed: isError && !currentData,
    reload: () => void refetch(),
    selectedId,
    select: setSelectedId,
    makeDefault: (cardId: string) => void makeDefault(cardId),
    askAndRemove: (cardId: string) =>
      confirm({
        id: 'delete-payment',
        ...dialogTexts('Account.MyDetails.deleteModal'),
        onConfirm: () => remove(cardId),
      }),
    navigateToAddPaymentScreen: () => open('AddPaymentScreen'),
  }
}

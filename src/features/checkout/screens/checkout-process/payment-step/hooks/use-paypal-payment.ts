import { useRef, useState } from 'react'

import { useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { usePostPaypalOrderMutation } from '../../../../payment-api'
import { useSettlePayment } from '../../../../use-settle-payment'
import { usePaymentError } from './use-payment-error'

/** Opens PayPal's pages. The sheet that shows them takes the payment once it is approved. */
export const usePaypalPayment = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const signifydSessionId = useAppSelector((state) => state.checkout.signifydSessionId)
  const [isPaypalLoading, setIsPaypalLoading] = useState(false)
  const [postPaypalOrder] = usePostPaypalOrderMutation()
  const { processError } = usePaymentError()
  const { settleFormer, inTurn } = useSettlePayment()

  const start = async () => {
    const former = await inTurn(settleFormer)
    if (former === 'open') toast.show({ message: 'Api error, please try again', variant: 'error' })
    if (former !== 'unpaid') return
    const { data, error } = await postPaypalOrder(signifydSessionId ? { signifydSessionId } : {})
    if (data) {
      await SheetManager.show('paypal-webview-sheet', { payload: { uri: data.approvalUrl } })
    } else if (processError(error) !== 'itemsUnavailable') {
      toast.show({ message: t('Payment.Alert.cannotPayWithPaypal'), variant: 'error' })
    }
  }

  // A second press can come before the button is drawn busy.
  const isStarting = useRef(false)
  const handlePaypalButtonPress = async () => {
    if (isStarting.current) return
    isStarting.current = true
    setIsPaypalLoading(true)
    await start().catch(logErrorToAppInsights)
    isStarting.current = false
    setIsPaypalLoading(false)
  }

  return { isPaypalLoading, handlePaypalButtonPress }
}

import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { useWindowDimensions } from 'react-native'

import { useToast } from '@/components/design-system'
import { useCaptureSubscriptionBillingAgreementMutation } from '@/features/subscriptions/subscriptions-api'
import { useTranslation } from '@/i18n/use-translation'
import { PAYPAL_CANCEL_URL, PAYPAL_RETURN_URL } from '@/platform/config/links'
import { SheetManager } from '@/platform/sheets'
import { setShowLoadingScreen } from '@/store/global-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { usePostPaypalCapturePaymentMutation } from '../../payment-api'
import { isRefusal, useSettlePayment } from '../../use-settle-payment'

export type PayPalPayload = {
  /** PayPal's page on which the shopper approves. */
  uri: string
  /** The plan whose way to pay is being changed. */
  subscriptionId?: string
  tokenId?: string
}

const sheetId = 'paypal-webview-sheet'

/** The address itself, not a page that only has it in its query. */
const isAt = (address: string, page: string) =>
  address.startsWith(page) && /^([/?#]|$)/.test(address.slice(page.length))

export const usePayPalWebView = ({ uri, subscriptionId, tokenId }: PayPalPayload) => {
  const { t } = useTranslation()
  const { height } = useWindowDimensions()
  const toast = useToast()
  const { navigate } = useNavigation()
  const dispatch = useAppDispatch()
  const { checkoutId, signifydSessionId } = useAppSelector((state) => state.checkout)
  const [capturePayment] = usePostPaypalCapturePaymentMutation()
  const [captureAgreement] = useCaptureSubscriptionBillingAgreementMutation()
  const settle = useSettlePayment()
  const isHandled = useRef(false)

  const buy = async () => {
    settle.notePaymentSent()
    const { error } = await capturePayment({ checkoutId, ...(signifydSessionId && { signifydSessionId }) })
    if (error) {
      if (isRefusal(error)) settle.notePaymentRefused()
      return false
    }
    settle.notePaymentTaken()
    return (await settle.placeOrder()) === 'placed'
  }

  const changePlan = async (agreement: { subscriptionId: string; tokenId: string }) => {
    const { error } = await captureAgreement(agreement)
    if (error) return false
    navigate('RootStack', {
      screen: 'AccountStack',
      params: {
        screen: 'ManagePetCarePlan',
        params: {
          subscriptionId: agreement.subscriptionId,
          successNotificationMessage: t('Account.PaymentDetails.updatedPaymentSuccessMessage'),
        },
      },
    })
    return true
  }

  const finish = async () => {
    await SheetManager.hide(sheetId)
    dispatch(setShowLoadingScreen(true))
    const isDone = await (subscriptionId && tokenId
      ? changePlan({ subscriptionId, tokenId })
      : settle.inTurn(buy))
    dispatch(setShowLoadingScreen(false))
    if (!isDone) toast.show({ message: 'Api error, please try again', variant: 'error' })
  }

  const hide = () => void SheetManager.hide(sheetId)

  return {
    t,
    uri,
    height: height - 100,
    handleNavigationStateChange: (address: string) => {
      if (isHandled.current) return
      if (isAt(address, PAYPAL_RETURN_URL)) {
        isHandled.current = true
        void finish()
      } else if (isAt(address, PAYPAL_CANCEL_URL)) hide()
    },
  }
}

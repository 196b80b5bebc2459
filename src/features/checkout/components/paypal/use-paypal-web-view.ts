import { NavigationContainerRefContext, StackActions } from '@react-navigation/native'
import { use, useRef } from 'react'
import { useWindowDimensions } from 'react-native'

import { useToast } from '@/components/design-system'
import { useCaptureSubscriptionBillingAgreementMutation } from '@/features/checkout/plan-payment-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { AccountStackRoutes } from '@/navigation/routes'
import { PAYPAL_CANCEL_URL, PAYPAL_RETURN_URL } from '@/platform/config/links'
import { SheetManager } from '@/platform/sheets'
import { setShowLoadingScreen } from '@/store/global-slice'
import { useAppDispatch } from '@/store/hooks'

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
  address.startsWith(page) && /^([/?&#]|$)/.test(address.slice(page.length))

export const usePayPalWebView = ({ uri, subscriptionId, tokenId }: PayPalPayload) => {
  const { t } = useTranslation()
  const { height } = useWindowDimensions()
  const toast = useToast()
  const open = useOpen()
  const app = use(NavigationContainerRefContext)
  const dispatch = useAppDispatch()
  const [captureAgreement] = useCaptureSubscriptionBillingAgreementMutation()
  const isHandled = useRef(false)

  const changePlan = async (agreement: { subscriptionId: string; tokenId: string }) => {
    const { error } = await captureAgreement(agreement)
    if (error) {
      toast.show({ message: t('Payment.Alert.unreachable'), variant: 'error' })
      return
    }
    const plan = {
      subscriptionId: agreement.subscriptionId,
      successNotificationMessage: t('Account.PaymentDetails.updatedPaymentSuccessMessage'),
    }
    // Nobody comes back to the form, unless they have left it by now.
    if (app?.getCurrentRoute()?.name === AccountStackRoutes.SubscriptionPaymentDetails)
      app.dispatch(StackActions.popTo('ManagePetCarePlan', plan))
    else open('ManagePetCarePlan', plan)
  }

  /** A plan's agreement is taken here; an order's payment by whoever opened the sheet. */
  const finish = async () => {
    await SheetManager.hide(sheetId, { payload: 'approved' })
    if (!subscriptionId || !tokenId) return
    dispatch(setShowLoadingScreen(true))
    await changePlan({ subscriptionId, tokenId })
    dispatch(setShowLoadingScreen(false))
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

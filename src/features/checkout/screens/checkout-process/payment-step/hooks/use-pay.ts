import { skipToken } from '@reduxjs/toolkit/query'
import { useRef } from 'react'
import { Keyboard } from 'react-native'

import type { ThreeDChallenge } from '@/api/contract/checkout'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useGetCheckoutQuery } from '@/features/checkout/checkout-api'
import { useDeviceData } from '@/features/checkout/components/card-payment/use-device-data'
import { selectGoods } from '@/features/checkout/delivered-goods'
import { pay } from '@/features/checkout/pay'
import type { Purchase } from '@/features/checkout/payment-attempt'
import { setIsPaying } from '@/features/checkout/payment-slice'
import type { PaymentOutcome } from '@/features/checkout/settle-payments'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { SheetManager } from '@/platform/sheets'
import { setShowLoadingScreen } from '@/store/global-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useShowOutcome } from './use-show-outcome'

/** Pays for what the step shows, with whatever `readMeans` finds in its forms, and shows how that ended. */
export const usePay = () => {
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const customerId = useAppSelector(selectCustomerId)
  const { checkoutId, deliveryMethod, signifydSessionId } = useAppSelector((state) => state.checkout)
  const goods = useAppSelector(selectGoods)
  const { data: basket, isSuccess, isFetching } = useGetBasketQuery()
  const { currentData: checkout } = useGetCheckoutQuery(checkoutId ?? skipToken)
  const { collectDeviceData, deviceDataPage } = useDeviceData()
  const showOutcome = useShowOutcome()

  const approveOnPayPal = async (uri: string) => {
    const isApproved = (await SheetManager.show('paypal-webview-sheet', { payload: { uri } })) === 'approved'
    if (isApproved) dispatch(setShowLoadingScreen(true))
    return isApproved
  }

  const takePayment = async (means: Purchase['means']): Promise<PaymentOutcome> => {
    if (!checkoutId || !basketId) return { type: 'declined', reason: 'basketGone' }
    const shown = {
      totalPrice: checkout?.totalPrice,
      deliveryMethod,
      // As the basket says, which may keep one of its own beside the checkout's.
      storeId: isSuccess && !isFetching ? basket?.clickAndCollectStoreId : undefined,
      goods,
    }
    const purchase = { checkoutId, basketId, customerId, signifydSessionId, shown, means }
    const answerChallenge = (threeDChallenge: ThreeDChallenge, paymentId: string) =>
      SheetManager.show('three-ds-webview-sheet', { payload: { threeDChallenge, paymentId } })
    return dispatch(pay(purchase, { collectDeviceData, answerChallenge, approveOnPayPal }))
  }

  // A second press can come before the button is drawn busy.
  const isStarted = useRef(false)
  const payWith = async (readMeans: () => Promise<Purchase['means'] | undefined>) => {
    if (isStarted.current) return undefined
    isStarted.current = true
    dispatch(setIsPaying(true))
    Keyboard.dismiss()
    try {
      const means = await readMeans()
      const outcome = means && (await takePayment(means))
      if (outcome) showOutcome(basketId, outcome)
      return outcome
    } catch (error) {
      logErrorToAppInsights(error)
      showOutcome(basketId, { type: 'unknown' })
      return undefined
    } finally {
      isStarted.current = false
      dispatch(setIsPaying(false))
      dispatch(setShowLoadingScreen(false))
    }
  }

  return { payWith, deviceDataPage, isPaying: useAppSelector((state) => state.payment.isPaying) }
}

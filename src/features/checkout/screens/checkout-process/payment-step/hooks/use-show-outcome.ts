import { useToast } from '@/components/design-system'
import { leaveGoneBasket } from '@/features/basket/basket-slice'
import { resetCheckoutState, returnToDelivery } from '@/features/checkout/checkout-slice'
import { usePaymentError } from '@/features/checkout/components/card-payment/use-payment-error'
import { setNotice } from '@/features/checkout/payment-slice'
import { presentOutcome } from '@/features/checkout/present-outcome'
import type { DeclineReason, PaymentOutcome } from '@/features/checkout/settle-payments'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

const messages: Partial<Record<DeclineReason, TextKey>> = {
  billingAddress: 'Payment.Alert.failedToUpdateBilling',
  deliveryChanged: 'Payment.Alert.deliveryChanged',
  goodsChanged: 'Payment.Alert.goodsChanged',
  payPal: 'Payment.Alert.cannotPayWithPaypal',
  priceChanged: 'Payment.Alert.priceChanged',
  underWay: 'Payment.Alert.underWay',
  unreachable: 'Payment.Alert.unreachable',
}

/** Tells the shopper how a payment ended, and leads to where it can be mended. */
export const useShowOutcome = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const { showError } = usePaymentError()

  return (basketId: string | null, outcome: PaymentOutcome) => {
    dispatch(presentOutcome(basketId, outcome))
    if (outcome.type === 'itemsUnavailable') {
      showError('itemsUnavailable')
      // What has run out one way may still be had the other.
      dispatch(returnToDelivery())
    }
    if (outcome.type === 'left' && outcome.isUnconfirmed)
      toast.show({ message: t('Payment.Alert.unreachable'), variant: 'error' })
    if (outcome.type !== 'declined') return
    const { reason = 'refused' } = outcome
    if (reason === 'refused' || reason === 'payPal') showError('paymentFailed')
    if (messages[reason]) toast.show({ message: t(messages[reason]), variant: 'error' })
    // A toast would end with the session.
    if (reason === 'signedOut') dispatch(setNotice({ type: 'signedOut' }))
    if (reason === 'deliveryChanged') dispatch(returnToDelivery())
    if (reason === 'basketGone' && basketId) {
      dispatch(resetCheckoutState())
      dispatch(leaveGoneBasket(basketId))
    }
  }
}

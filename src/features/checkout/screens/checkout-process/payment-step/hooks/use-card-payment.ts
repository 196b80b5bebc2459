import type { CardPaymentRequest, DeviceData, PaymentResult } from '@/api/contract/checkout'
import { useToast } from '@/components/design-system'
import { setCustomerEmail } from '@/features/customer/customer-slice'
import { useLazyFetchBankIdNumberQuery } from '@/features/customer/payment-cards-api'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import type { CardValues } from '../../../../components/credit-card-form/use-credit-card-form'
import { useLazyGetCheckoutQuery } from '../../../../checkout-api'
import { usePostPaymentMutation, usePostSavedPaymentMutation } from '../../../../payment-api'
import { isRefusal, useSettlePayment } from '../../../../use-settle-payment'
import { useDeviceData } from './use-device-data'
import { usePaymentError } from './use-payment-error'

type SavedCard = { paymentMethodId: string; cvv: string }
type PaidCard = CardValues | SavedCard
type Settings = { saveCardDetails: boolean; addedNewBillingAddressToCard: boolean; clearNewCard: () => void }

const digitsOf = (cardNumber: string) => cardNumber.replace(/\s/g, '')
/** Enough to find the issuer. The whole number has no place in a page's address. */
const prefixOf = (cardNumber: string) => digitsOf(cardNumber).slice(0, 6)

/** The form as it is sent. The authentication service has its own reading of names with its own name in them. */
export const cardDetailsOf = (card: CardValues): CardPaymentRequest['cardDetails'] => ({
  cardNumber: digitsOf(card.cardNumber),
  expiryDate: card.expiry.replace('/', ''),
  nameOnCard: /threed/i.test(card.nameOnCard) ? 'ThreeD' : card.nameOnCard,
  cvv: card.securityCode,
})

/** Takes a card payment, from the device's data over the issuer's questions to the order. */
export const useCardPayment = ({ saveCardDetails, addedNewBillingAddressToCard, clearNewCard }: Settings) => {
  const toast = useToast()
  const dispatch = useAppDispatch()
  const { checkoutId, signifydSessionId } = useAppSelector((state) => state.checkout)
  const [getCheckout] = useLazyGetCheckoutQuery()
  const [fetchBankIdNumber] = useLazyFetchBankIdNumberQuery()
  const [postPayment] = usePostPaymentMutation()
  const [postSavedPayment] = usePostSavedPaymentMutation()
  const { collectDeviceData, hasLeftStep, ...deviceData } = useDeviceData()
  const { processError } = usePaymentError()
  const { placeOrder, settleFormer, inTurn, ...settle } = useSettlePayment()

  const submit = async (card: PaidCard, ddcData: DeviceData) => {
    const { data: checkout, error } = checkoutId ? await getCheckout(checkoutId, true) : {}
    if (!checkoutId || !checkout) return { data: undefined, error }
    const payment = {
      checkoutId,
      totalAmount: checkout.totalPrice,
      ddcData,
      ...(signifydSessionId && { signifydSessionId }),
    }
    settle.notePaymentSent()
    const result =
      'paymentMethodId' in card
        ? await postSavedPayment({ ...payment, ...card, addedNewBillingAddressToCard })
        : await postPayment({ ...payment, cardDetails: cardDetailsOf(card), saveCardDetails })
    if (isRefusal(result.error)) settle.notePaymentRefused()
    return result
  }

  const handleCreateOrder = async () => {
    settle.notePaymentTaken()
    if ((await placeOrder()) !== 'placed') {
      // It is paid: the next press only asks for the order again.
      toast.show({ message: 'Api error, please try again', variant: 'error' })
      return false
    }
    dispatch(setCustomerEmail(null))
    return true
  }

  /** The payment's status after the issuer has asked; nothing when the shopper closed the sheet. */
  const challenge = ({ threeDChallengeResponse: threeDChallenge, paymentId }: PaymentResult) =>
    SheetManager.show('three-ds-webview-sheet', { payload: { threeDChallenge, paymentId } })

  /** Resolves to whether the order was made. */
  const takePayment = async (card: PaidCard) => {
    const prefix =
      'paymentMethodId' in card
        ? (await fetchBankIdNumber({ paymentCardId: card.paymentMethodId }, true)).data
            ?.bankIdentificationNumber
        : prefixOf(card.cardNumber)
    const ddcData = await collectDeviceData(prefix ?? '')
    if (hasLeftStep()) return false
    if (!ddcData) {
      processError(undefined)
      return false
    }
    const { data, error } = await submit(card, ddcData)
    if (!data) {
      clearNewCard()
      processError(error)
      return false
    }
    const status = data.status === 'Challenged' ? await challenge(data) : data.status
    if (status === 'Failed') {
      settle.notePaymentRefused()
      processError(undefined)
      return false
    }
    return typeof status === 'string' && handleCreateOrder()
  }

  return { ...deviceData, takePayment, settleFormer, inTurn }
}

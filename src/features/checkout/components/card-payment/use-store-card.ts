import { useToast } from '@/components/design-system'
import { checkedValues } from '@/components/form-screen/checked-values'
import { usePostPaymentCardMutation } from '@/features/checkout/payment-cards-api'
import { useAddBillingAddressMutation } from '@/features/customer/addresses-api'
import {
  useAddressForm,
  type AddressFormValues,
} from '@/features/customer/components/address-form/use-address-form'
import { useStoreOnce } from '@/features/customer/use-store-once'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'

import { useBillingAddressSelector } from '../billing-address-selector/use-billing-address-selector'
import type { useCreditCardForm } from '../credit-card-form/use-credit-card-form'
import { cardDetailsOf } from './card-details'
import { useDeviceData } from './use-device-data'

/** The address of the card: a saved one, or a new one that is stored once however often the card is refused. */
const useBillingAddress = (settings?: Parameters<typeof useBillingAddressSelector>[0]) => {
  const selector = useBillingAddressSelector(settings)
  const form = useAddressForm()
  const [addBillingAddress] = useAddBillingAddressMutation()
  const store = useStoreOnce((address: Omit<AddressFormValues, 'checkbox'>) =>
    addBillingAddress({ ...address, isPrimary: false, isReusable: true }),
  )

  /** Gives the function that gets the address's id, or nothing when no address is given. */
  const read = async () => {
    const { selectedTab, chosenAddress } = selector
    if (selectedTab === 'saved') return chosenAddress && (() => chosenAddress.id)
    const entered = await checkedValues(form)
    if (!entered) return undefined
    const { checkbox, ...address } = entered
    return () => store(address)
  }
  return { selector, form, read }
}

type Purpose = { isPrimary: boolean; isHidden: boolean; subscriptionId?: string }

/**
 * Stores a new card with the customer or for one of their plans: `storeCard` gives "stored", "refused", "unconfirmed"
 * when the bank was asked and didn't agree, or nothing when the card couldn't be sent, which has been said by then.
 */
export const useStoreCard = (
  cardForm: ReturnType<typeof useCreditCardForm>,
  settings?: Parameters<typeof useBillingAddressSelector>[0],
) => {
  const { t } = useTranslation()
  const toast = useToast()
  const billing = useBillingAddress(settings)
  const { collectDeviceData, deviceDataPage } = useDeviceData()
  const [postPaymentCard] = usePostPaymentCardMutation()

  const complain = (key: TextKey) => {
    toast.show({ message: t(key), variant: 'error' })
    return undefined
  }

  const storeCard = async (purpose: Purpose) => {
    const card = await checkedValues(cardForm)
    if (!card) return complain('Account.addPayment.enterCardDetails')
    const getAddressId = await billing.read()
    if (!getAddressId) return complain('Account.addPayment.enterBillingDetails')

    const details = cardDetailsOf(card)
    const device = await collectDeviceData(details.cardNumber)
    if (device === 'left') return undefined
    const billingAddressId = device === 'noAnswer' ? undefined : await getAddressId()
    if (device === 'noAnswer' || !billingAddressId) return complain('Common.errors.generic')
    const { ddcSessionId } = device
    const { data: stored } = await postPaymentCard({ ...details, billingAddressId, ddcSessionId, ...purpose })
    if (!stored) return 'refused'

    const { threeDChallengeResponse: threeDChallenge, paymentId } = stored
    if (!threeDChallenge || !paymentId) return 'stored'
    const status = await SheetManager.show('three-ds-webview-sheet', {
      payload: { threeDChallenge, paymentId },
    })
    return status && status !== 'Failed' ? 'stored' : 'unconfirmed'
  }

  return {
    addressForm: billing.form,
    billingAddressSelector: billing.selector,
    deviceDataPage,
    storeCard,
  }
}

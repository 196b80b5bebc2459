/*
 * Runs both ways of changing how a plan is paid. A card is stored through `storeCard` and, on
 * success, leads back to the manage screen with a message. PayPal first needs an agreement from
 * the server, whose approval page is then opened in a sheet. One shared `isBusy` covers both, so
 * the button shows loading whichever of them is running.
 */
import { useState } from 'react'

import { api } from '@/api/api'
import { useToast } from '@/components/design-system'
import { useSave } from '@/components/form-screen/use-save'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useStoreCard } from '@/features/checkout/components/card-payment/use-store-card'
import { usePaymentOptions } from '@/features/checkout/components/payment-options/use-payment-options'
import type { PaymentMethod } from '@/features/checkout/components/payment-selector/payment-selector'
import { useCreateSubscriptionBillingAgreementMutation } from '@/features/checkout/plan-payment-api'
import { useGetSubscriptionByIdQuery } from '@/features/subscriptions/subscriptions-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch } from '@/store/hooks'

export const usePaymentDetails = (subscriptionId: string) => {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const dispatch = useAppDispatch()
  const { currentData: plan } = useGetSubscriptionByIdQuery(subscriptionId)
  const options = usePaymentOptions({ isSignedIn: true, hasSubscriptionItem: true })
  // `storeCard` is kept back because callers should go through `saveCard`; the rest is passed on
  // to the screen. The starting address is undefined until the plan has been read, or when it has
  // no card.
  const { storeCard, ...card } = useStoreCard(options.newCardForm, {
    startingAddressId: plan?.paymentCardDetails?.billingAddressId,
    startsWithPrimary: true,
  })
  const [createAgreement] = useCreateSubscriptionBillingAgreementMutation()
  const [method, setMethod] = useState<PaymentMethod>('Card')

  const {
    save: saveCard,
    isSaving: isSavingCard,
    error,
  } = useSave({
    send: async () => {
      const outcome = await storeCard({ isPrimary: false, isHidden: true, subscriptionId })
      // The bank's answer came after the card was sent.
      if (outcome) dispatch(api.util.invalidateTags(['PetPlans', 'PetPlan']))
      // Three results are told apart: 'stored' becomes data, another outcome becomes an error with
      // a message, and no outcome becomes an empty error, for which `onFailed` gives no text.
      return outcome === 'stored' ? { data: outcome } : { error: outcome }
    },
    onSaved: () =>
      open.backTo('ManagePetCarePlan', {
        subscriptionId,
        successNotificationMessage: t('Account.PaymentDetails.updatedPaymentSuccessMessage'),
      }),
    // Without an outcome nothing was sent: the card's fields show why.
    onFailed: (outcome) => (outcome ? t('Account.ManagePlanScreen.updateSubscriptionError') : undefined),
  })

  /** The sheet itself sees to the agreement once the customer has approved it. */
  const [agreeWithPayPal, isAgreeing] = useOneAtATime(async () => {
    const { data } = await createAgreement({ subscriptionId })
    // Both the page's address and the token are needed for the sheet. A failed request has no data
    // and ends in the same toast.
    if (!data?.approvalUrl || !data.tokenId) {
      toast.show({ message: t('Payment.Alert.cannotPayWithPaypal'), variant: 'error' })
      return undefined
    }
    const payload = { uri: data.approvalUrl, subscriptionId, tokenId: data.tokenId }
    return SheetManager.show('paypal-webview-sheet', { payload })
  })

  // `card` is spread first, so the names below win over any it may share with them.
  return {
    ...card,
    method,
    setMethod,
    options,
    error,
    isBusy: isSavingCard || isAgreeing,
    saveCard,
    agreeWithPayPal,
  }
}

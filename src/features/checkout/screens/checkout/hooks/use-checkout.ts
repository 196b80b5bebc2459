import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useForm, useFormState } from 'react-hook-form'

import { hasData } from '@/api/guards'
import type { AppDispatch, RootState } from '@/app/store'
import { useToast } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { selectBasketId } from '@/features/basket/basket-slice'
import { leaveIfGone } from '@/features/basket/basket-summary-api'
import { paymentLedger } from '@/features/basket/payment-ledger'
import { useCreateCheckoutMutation } from '@/features/checkout/checkout-api'
import { forgetCheckout } from '@/features/checkout/checkout-slice'
import { whenCheckoutIsResumed } from '@/features/checkout/keep-checkout'
import { presentOutcome } from '@/features/checkout/present-outcome'
import { isObstacle, settleBasket } from '@/features/checkout/settle-payments'
import { useFilledBasket } from '@/features/checkout/use-filled-basket'
import { useCreateCustomerMutation } from '@/features/customer/customer-api'
import { selectCustomerEmail } from '@/features/customer/customer-slice'
import { useAuth } from '@/features/customer/use-auth'
import { useGuestsOnly } from '@/features/customer/use-guests-only'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { preloadSignIn } from '@/platform/sign-in'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { emailAddressValidation } from '@/validation/rules'
import { formResolver } from '@/validation/schemas'

const formSchema = { emailAddress: emailAddressValidation }

/** A guest who comes back from a checkout corrects their address: what they have entered stays. */
const isCheckoutBegun =
  () =>
  (_dispatch: AppDispatch, getState: () => RootState): boolean => {
    const { checkoutBasketId, typedDelivery } = getState().checkout
    return Boolean(checkoutBasketId ?? typedDelivery)
  }

/** Begins a checkout, for a guest with an e-mail address or for a customer who signs in. */
export const useCheckout = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const { signIn } = useAuth()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const customerEmail = useAppSelector(selectCustomerEmail)
  const [createCustomer, { error }] = useCreateCustomerMutation()
  const [createCheckout] = useCreateCheckoutMutation()
  const { control, handleSubmit } = useForm({
    resolver: formResolver(formSchema),
    defaultValues: { emailAddress: customerEmail ?? '' },
  })
  const { errors } = useFormState({ control })

  useEffect(preloadSignIn, [])

  const isLeaving = useGuestsOnly(() => open.instead('CheckoutProcessScreen'))

  const warn = (message: string) => toast.show({ message, variant: 'error', dismissable: false })

  // One way on at a time, whichever is pressed.
  const [goOn, isLoading] = useOneAtATime((way: () => Promise<unknown>) => way())

  const submitForm = handleSubmit(({ emailAddress }) =>
    goOn(async () => {
      // Right after a reload, what they have entered isn't back yet.
      await whenCheckoutIsResumed()
      const isCorrection = dispatch(isCheckoutBegun())
      if (!hasData(await createCustomer({ emailAddress, isCorrection })))
        return warn('An API issue occurred creating customer')
      // The former checkout sends its confirmation to the former address.
      dispatch(forgetCheckout())
      if (hasData(await createCheckout())) return open('CheckoutProcessScreen')
      if (!basketId || (await dispatch(leaveIfGone(basketId)))) return open.backTo('Basket')
      return warn('An API issue occurred creating checkout')
    }),
  )

  // What may have been paid for isn't begun anew: the checkout's steps wait for its order.
  const isFocused = useIsFocused()
  useFilledBasket(isFocused)
  const awaitOrder = useEffectEvent(async () => {
    if (!basketId || !(await paymentLedger.ofBasket(basketId)).length) return
    await goOn(async () => {
      const former = await dispatch(settleBasket(basketId))
      if (former?.type === 'stranded') dispatch(presentOutcome(basketId, former))
      else if (isObstacle(former) && navigation.isFocused()) open.instead('CheckoutProcessScreen')
    })
  })
  useEffect(() => {
    if (isFocused) void awaitOrder()
  }, [isFocused, basketId])

  // Who is signed in has no use for this page: it leads on by itself.
  const onSignInPress = () => goOn(() => signIn(undefined, { enableGuestCheckout: 'true' }))

  return {
    control,
    error,
    checkoutFormErrors: errors,
    isLoading: isLoading || isLeaving,
    submitForm,
    onSignInPress,
    navigateToPrivacyPolicy,
    t,
  }
}

import { useEffect } from 'react'
import { useForm } from 'react-hook-form'

import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useCreateCheckoutMutation } from '@/features/checkout/checkout-api'
import { useCreateCustomerMutation } from '@/features/customer/customer-api'
import { selectCustomerEmail } from '@/features/customer/customer-slice'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { preloadSignIn } from '@/platform/sign-in'
import { useAppSelector } from '@/store/hooks'
import { emailAddressValidation } from '@/validation/rules'
import { formResolver } from '@/validation/schemas'

const formSchema = { emailAddress: emailAddressValidation }

/** Begins a checkout, for a guest with an e-mail address or for a customer who signs in. */
export const useCheckout = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const { signIn } = useAuth()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const customerEmail = useAppSelector(selectCustomerEmail)
  const [createCustomer, { error }] = useCreateCustomerMutation()
  const [createCheckout] = useCreateCheckoutMutation()
  const { control, handleSubmit, formState } = useForm({
    resolver: formResolver(formSchema),
    defaultValues: { emailAddress: customerEmail ?? '' },
  })

  useEffect(preloadSignIn, [])

  const warn = (message: string) => toast.show({ message, variant: 'error', dismissable: false })

  const beginCheckout = async (failure: string) => {
    if (!hasData(await createCheckout())) return warn(failure)
    return open('CheckoutProcessScreen')
  }

  // One way on at a time, whichever is pressed.
  const [goOn, isLoading] = useOneAtATime((way: () => Promise<unknown>) => way())

  const submitForm = handleSubmit(({ emailAddress }) =>
    goOn(async () => {
      if (hasData(await createCustomer({ emailAddress })))
        await beginCheckout('An API issue occurred creating checkout')
      else warn('An API issue occurred creating customer')
    }),
  )

  const onSignInPress = () =>
    goOn(() =>
      signIn(() => beginCheckout(t('Checkout.Alert.createCheckoutFailure')), { enableGuestCheckout: 'true' }),
    )

  return {
    control,
    error,
    checkoutFormErrors: formState.errors,
    isLoading,
    submitForm,
    onSignInPress,
    navigateToPrivacyPolicy,
    t,
  }
}

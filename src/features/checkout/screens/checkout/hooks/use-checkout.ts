import { useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'

import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useAuth } from '@/features/auth/use-auth'
import { useCreateCheckoutMutation } from '@/features/checkout/checkout-api'
import { useCreateCustomerMutation } from '@/features/customer/customer-api'
import { selectCustomerEmail } from '@/features/customer/customer-slice'
import { useTranslation } from '@/i18n/use-translation'
import { CheckoutStackRoutes, DrawerRoutes, RootStackRoutes } from '@/navigation/routes'
import { preloadSignIn } from '@/platform/sign-in'
import { useAppSelector } from '@/store/hooks'
import { emailAddressValidation } from '@/validation/rules'
import { formResolver } from '@/validation/schemas'

export type CheckoutNavigation = { navigate: (name: string, params?: object) => void }

const formSchema = { emailAddress: emailAddressValidation }

/** Begins a checkout, for a guest with an e-mail address or for a customer who signs in. */
export const useCheckout = (navigation: CheckoutNavigation) => {
  const { t } = useTranslation()
  const toast = useToast()
  const { signIn } = useAuth()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const customerEmail = useAppSelector(selectCustomerEmail)
  const [isLoading, setIsLoading] = useState(false)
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
    return navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.CheckoutStack,
      params: { screen: CheckoutStackRoutes.CheckoutProcessScreen },
    })
  }

  const submitForm = handleSubmit(async ({ emailAddress }) => {
    if (isLoading) return
    setIsLoading(true)
    if (hasData(await createCustomer({ emailAddress })))
      await beginCheckout('An API issue occurred creating checkout')
    else warn('An API issue occurred creating customer')
    setIsLoading(false)
  })

  const onSignInPress = async () => {
    setIsLoading(true)
    await signIn(() => beginCheckout(t('Checkout.Alert.createCheckoutFailure')), {
      enableGuestCheckout: 'true',
    })
    setIsLoading(false)
  }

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

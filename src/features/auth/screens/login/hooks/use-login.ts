import { useEffect, useState } from 'react'

import { colours } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useAuth } from '@/features/auth/use-auth'
import { resetRegistrationProcess } from '@/features/registration/registration-slice'
import { useTranslation } from '@/i18n/use-translation'
import { AccountStackRoutes, DrawerRoutes, RootStackRoutes } from '@/navigation/routes'
import type { AccountStackParams } from '@/navigation/routes'
import { preloadSignIn } from '@/platform/sign-in'
import { useAppDispatch } from '@/store/hooks'

export type LoginNavigation = { navigate: (name: string, params?: object) => void }
export type LoginRoute = { params?: AccountStackParams['LoginScreen'] }

const wrapperViewProps = {
  borderRadius: 8,
  borderWidth: 2,
  borderColor: colours.neutral.smoke.value,
  alignItems: 'center',
} as const

export const useLogin = (navigation: LoginNavigation, route?: LoginRoute) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const { signIn } = useAuth()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const [isProcessingSignIn, setIsProcessingSignIn] = useState(false)
  const { flowName = 'EnhancedEcommRegistrationFlow', onSignInSuccessRoute } = route?.params ?? {}

  useEffect(preloadSignIn, [])

  const openAccount = (screen: string, params?: object) =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.AccountStack,
      params: { screen, params },
    })

  const proceed = () => {
    if (onSignInSuccessRoute) navigation.navigate(onSignInSuccessRoute.name, onSignInSuccessRoute.params)
    else openAccount(AccountStackRoutes.AccountSelectorScreen)
  }

  const handleSignIn = async () => {
    setIsProcessingSignIn(true)
    await signIn(proceed)
    setIsProcessingSignIn(false)
  }

  const handleCreateAccountPress = () => {
    dispatch(resetRegistrationProcess())
    openAccount(AccountStackRoutes.DynamicRegistration, { flowName, onSignInSuccessRoute })
  }

  return {
    wrapperViewProps,
    handleCreateAccountPress,
    navigateToPrivacyPolicy,
    isProcessingSignIn,
    handleSignIn,
    t,
  }
}

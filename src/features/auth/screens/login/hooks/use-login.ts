import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { colours } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useAuth } from '@/features/customer/use-auth'
import { selectHasSignedIn, selectIsAwaited } from '@/features/customer/who-is-here'
import { useCheckTemporaryPet } from '@/features/health-plan/components/use-check-temporary-pet'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { AccountStackParams } from '@/navigation/routes'
import { preloadSignIn } from '@/platform/sign-in'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export type LoginRoute = { params?: AccountStackParams['LoginScreen'] }

const wrapperViewProps = {
  borderRadius: 8,
  borderWidth: 2,
  borderColor: colours.neutral.smoke.value,
  alignItems: 'center',
} as const

export const useLogin = (route?: LoginRoute) => {
  const { t } = useTranslation()
  const open = useOpen()
  const navigation = useNavigation()
  const { signIn, isSignedIn } = useAuth()
  const { checkTemporaryPetMatches } = useCheckTemporaryPet()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const [isProcessingSignIn, setIsProcessingSignIn] = useState(false)
  const isReturning = useAppSelector(selectIsAwaited)
  const isMember = useAppSelector(selectHasSignedIn)
  const { flowName = 'EnhancedEcommRegistrationFlow', onSignInSuccessRoute } = route?.params ?? {}

  useEffect(preloadSignIn, [])

  // Going back from the page that the sign-in opened leads through this screen.
  const passOn = useEffectEvent(() => {
    if (isSignedIn && navigation.isFocused()) navigation.goBack()
  })
  useEffect(() => navigation.addListener('focus', () => passOn()), [navigation])

  const proceed = () =>
    onSignInSuccessRoute
      ? checkTemporaryPetMatches(onSignInSuccessRoute)
      : navigation.dispatch(StackActions.replace('AccountSelectorScreen'))

  // Whoever is signed in already, as after a reload, is led on. A sign-in begun here does that itself.
  const leadOn = useEffectEvent(async () => {
    if (navigation.isFocused()) await proceed()
  })
  useEffect(() => {
    if (isMember) leadOn().catch(logErrorToAppInsights)
  }, [isMember])

  const handleSignIn = async () => {
    setIsProcessingSignIn(true)
    await signIn(proceed)
    setIsProcessingSignIn(false)
  }

  const handleCreateAccountPress = () => {
    open('DynamicRegistrationScreen', { flowName, onSignInSuccessRoute })
  }

  return {
    wrapperViewProps,
    handleCreateAccountPress,
    navigateToPrivacyPolicy,
    isBusy: isProcessingSignIn || isReturning,
    handleSignIn,
    t,
  }
}

import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { colours } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useAuth } from '@/features/customer/use-auth'
import { useCheckTemporaryPet } from '@/features/health-plan/components/use-check-temporary-pet'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { AccountStackParams } from '@/navigation/routes'
import { preloadSignIn } from '@/platform/sign-in'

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
  const { flowName = 'EnhancedEcommRegistrationFlow', onSignInSuccessRoute } = route?.params ?? {}

  useEffect(preloadSignIn, [])

  // Going back from the page that the sign-in opened leads through this screen.
  const passOn = useEffectEvent(() => {
    if (isSignedIn) navigation.goBack()
  })
  useEffect(() => navigation.addListener('focus', () => passOn()), [navigation])

  const proceed = () =>
    onSignInSuccessRoute
      ? checkTemporaryPetMatches(onSignInSuccessRoute)
      : navigation.dispatch(StackActions.replace('AccountSelectorScreen'))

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
    isProcessingSignIn,
    handleSignIn,
    t,
  }
}

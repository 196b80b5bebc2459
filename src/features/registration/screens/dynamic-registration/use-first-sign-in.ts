import { useAuth } from '@/features/customer/use-auth'
import { useCheckTemporaryPet } from '@/features/health-plan/components/use-check-temporary-pet'
import { setShowSuccessfulAccountCreation } from '@/features/home/home-slice'
import { setIsRegistering } from '@/features/registration/registration-slice'
import { useOpen } from '@/navigation/open'
import { AccountStackRoutes, type SuccessRoute } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'
import { logTraceToAppInsights } from '@/telemetry/telemetry'

import type { RegistrationNavigation } from './types'

export const enhancedFlow = 'EnhancedEcommRegistrationFlow'

/** The new member's first sign-in, and where it leads. */
export const useFirstSignIn = (
  flowName: string,
  navigation: RegistrationNavigation,
  onSignInSuccessRoute?: SuccessRoute,
) => {
  const openScreen = useOpen()
  const dispatch = useAppDispatch()
  const { signIn } = useAuth()
  const { checkTemporaryPetMatches } = useCheckTemporaryPet()

  const onSignedIn = () => {
    logTraceToAppInsights('Hit sign in callback')
    if (onSignInSuccessRoute) {
      logTraceToAppInsights('Checking temporary pet matches')
      return checkTemporaryPetMatches(onSignInSuccessRoute)
    }
    if (flowName !== enhancedFlow) {
      logTraceToAppInsights('Navigating back')
      return navigation.goBack()
    }
    logTraceToAppInsights('Enhanced flow so navigating to account')
    // In place of the sign-up: there is no way back into it.
    navigation.replace(AccountStackRoutes.AccountSelectorScreen)
    dispatch(setIsRegistering(true))
    return dispatch(setShowSuccessfulAccountCreation(true))
  }

  return (onFailed?: (error: unknown) => void) =>
    signIn(
      onSignedIn,
      {},
      () => {
        logTraceToAppInsights('Sign in cancelled, navigating home')
        openScreen('HomeScreen')
      },
      onFailed,
    )
}

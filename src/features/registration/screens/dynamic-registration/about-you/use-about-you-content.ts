import { useGetAccountRegistrationCopyContentQuery } from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { useCheckTemporaryPet } from '@/features/health-plan/components/use-check-temporary-pet'
import { AccountStackRoutes, type SuccessRoute } from '@/navigation/routes'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { useTraces } from '@/telemetry/use-traces'

import type { RegistrationNavigation } from '../types'

export const useAboutYouContent = (
  navigation: RegistrationNavigation,
  onSignInSuccessRoute?: SuccessRoute,
) => {
  const { checkTemporaryPetMatches } = useCheckTemporaryPet()
  const { data, isLoading } = useGetAccountRegistrationCopyContentQuery()
  const { handleButtonPress } = useCtaDestination()
  const { heading = '', bodyText = '', children } = data?.items ?? {}
  // A blank entry keeps its place. The tile itself may lack any one of these.
  const tile = children?.find(
    ({ heading, bodyText, callToActions }) => heading || bodyText || callToActions?.[0],
  )
  const action = tile?.callToActions?.[0]

  useTraces(() => [data && `Got registration content - ${JSON.stringify(data, null, 2)} `])

  const signInSuccessCallback = () => {
    logTraceToAppInsights('Inside sign in callback in use-about-you-content hook')
    if (onSignInSuccessRoute) {
      const { name, params = {} } = onSignInSuccessRoute
      // Their names alone: the parameters may say who somebody is.
      logTraceToAppInsights(
        `Navigating to ${name} with params ${Object.keys(params).join(', ')} in use-about-you-content `,
      )
      return checkTemporaryPetMatches(onSignInSuccessRoute)
    }
    logTraceToAppInsights('Navigating to account from use-about-you-content')
    return navigation.replace(AccountStackRoutes.AccountSelectorScreen)
  }

  return {
    initialisingContent: isLoading,
    screenContent: { heading, bodyText },
    signInTileContent: {
      title: tile?.heading ?? '',
      body: tile?.bodyText ?? '',
      imageUrl: tile?.image?.url ?? '',
      buttonLabel: action?.title ?? '',
      onButtonPress: () => handleButtonPress(action?.destination, { signInSuccessCallback }),
    },
  }
}

import { useGetAccountRegistrationCopyContentQuery } from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { AccountStackRoutes, type SuccessRoute } from '@/navigation/routes'

import type { RegistrationNavigation } from '../types'

export const useAboutYouContent = (
  navigation: RegistrationNavigation,
  onSignInSuccessRoute?: SuccessRoute,
) => {
  const { data, isLoading } = useGetAccountRegistrationCopyContentQuery()
  const { handleButtonPress } = useCtaDestination()
  const { heading = '', bodyText = '', children } = data?.items ?? {}
  const tile = children?.[0]
  const action = tile?.callToActions?.[0]

  const signInSuccessCallback = () => {
    if (onSignInSuccessRoute) navigation.navigate(onSignInSuccessRoute.name, onSignInSuccessRoute.params)
    else navigation.replace(AccountStackRoutes.AccountSelectorScreen)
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

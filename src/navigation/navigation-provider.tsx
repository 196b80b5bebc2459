import {
  DefaultTheme,
  NavigationContainer,
  type LinkingOptions,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native'
import type { ReactNode } from 'react'

import { colours } from '@/components/design-system'
import { analytics } from '@/telemetry/analytics'

import { SkipLink } from './page/page'
import type { DrawerParams } from './routes'
import { useHandleScreenChanges } from './use-handle-screen-changes'

type Reference = NavigationContainerRefWithCurrent<DrawerParams>

type NavigationProviderProps = {
  children: ReactNode
  linking: LinkingOptions<DrawerParams>
  onUnhandledAction?: (action: Readonly<NavigationAction>) => void
  onReady?: (navigation: Reference) => void
}

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colours.neutral.snow.value },
}

const recordFirstScreen = (navigation: Reference) =>
  analytics.logScreenView({ screenName: navigation.getCurrentRoute()?.name })

/** Holds the navigation's state and watches which screen is in front. */
export function NavigationProvider({
  children,
  linking,
  onUnhandledAction,
  onReady = recordFirstScreen,
}: NavigationProviderProps) {
  const { navigationRef, routeNameRef, screenInFront, trackScreenChanges, handleVipTovenwickClubTermsSheet } =
    useHandleScreenChanges()

  const start = () => {
    routeNameRef.current = screenInFront()
    onReady(navigationRef)
    handleVipTovenwickClubTermsSheet()
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={linking}
      onReady={start}
      onStateChange={() => void trackScreenChanges()}
      onUnhandledAction={onUnhandledAction}
      documentTitle={{ enabled: false }}
    >
      <SkipLink />
      {children}
    </NavigationContainer>
  )
}

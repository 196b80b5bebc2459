import { useNavigationContainerRef } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { SheetManager } from '@/platform/sheets'
import { useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'
import { logErrorToAppInsights, trackPageView } from '@/telemetry/telemetry'

import { isViewableWithoutVip } from './is-viewable-without-vip'
import { RootStackRoutes, type DrawerParams } from './routes'
import { screenIn } from './state-for'

const joinSheet = 'accept-terms-sheet'

/** Reports each screen, and keeps the join-the-club sheet before customers who aren't members. */
export const useHandleScreenChanges = () => {
  const navigationRef = useNavigationContainerRef<DrawerParams>()
  const routeNameRef = useRef<string | undefined>(undefined)
  const openSheet = useRef<Promise<unknown>>(undefined)
  const section = useAppSelector((state) => state.account.selectedComponent)
  // A guest in the checkout has a record too, and nothing to join with.
  const isSignedIn = useAppSelector((state) => Boolean(state.auth.authResult))
  const { currentData: customer } = useGetCustomerQuery({ skip: !isSignedIn })
  const isMember = customer?.registeredServices.isVip

  const screenInFront = () => {
    const state = navigationRef.getRootState() as ReturnType<typeof navigationRef.getRootState> | undefined
    return state && screenIn(state)
  }

  const handleVipTovenwickClubTermsSheet = () => {
    const route = screenInFront()
    const mustJoin =
      isMember === false && route !== RootStackRoutes.ForcedUpdate && !isViewableWithoutVip(route, section)
    if (!mustJoin) {
      openSheet.current = undefined
      SheetManager.hide(joinSheet).catch(logErrorToAppInsights)
    } else if (!openSheet.current) {
      const sheet = SheetManager.show(joinSheet)
      openSheet.current = sheet
      // However the sheet was closed, the next screen decides again.
      const closed = () => {
        if (openSheet.current === sheet) openSheet.current = undefined
      }
      sheet.then(closed, closed)
    }
  }

  const trackScreenChanges = async () => {
    const before = routeNameRef.current
    const name = screenInFront()
    if (!name || !before || name === before) return
    routeNameRef.current = name
    // Before anything is waited for: by then the customer may be known, and this would hide what that has shown.
    handleVipTovenwickClubTermsSheet()
    await trackPageView(name).catch(logErrorToAppInsights)
    analytics.logScreenView({ screenName: name })
  }

  const customerChanged = useEffectEvent(() => {
    if (navigationRef.isReady()) handleVipTovenwickClubTermsSheet()
  })
  useEffect(() => customerChanged(), [isMember, section])

  return { trackScreenChanges, navigationRef, routeNameRef, screenInFront, handleVipTovenwickClubTermsSheet }
}

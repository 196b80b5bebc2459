import { useEffect } from 'react'

import { Splash } from '@/features/home/screens/splash/splash'
import { DrawerNavigator } from '@/navigation/navigators/drawer-navigator'

import { AppProviders } from './app-providers'
import { ErrorBoundary } from './error-boundary'
import { PaymentNotices } from './payment-notices'
import { SignInNotice } from './sign-in-notice'

/** `isE2E` comes from the native launcher of an automated run. */
export function App({ isE2E }: { isE2E?: boolean }) {
  useEffect(() => {
    Object.assign(globalThis, { isE2E })
  }, [isE2E])
  return (
    <ErrorBoundary>
      <AppProviders>
        <Splash />
        <DrawerNavigator />
        <PaymentNotices />
        <SignInNotice />
      </AppProviders>
    </ErrorBoundary>
  )
}

export default App

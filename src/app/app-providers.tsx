import { SafeAreaProviderCompat } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'

import {
  ModalProvider,
  OutsidePressProvider,
  StatusBar,
  theme,
  ThemeProvider,
  ToastProvider,
  useModal,
} from '@/components/design-system'
import { LoadingSpinnerOverlay } from '@/components/loading-spinner-overlay/loading-spinner-overlay'
import { useGiveWay } from '@/navigation/give-way'
import { linking } from '@/navigation/linking'
import { NavigationProvider } from '@/navigation/navigation-provider'
import { AppFrame } from '@/platform/app-frame'
import { useAppSelector } from '@/store/hooks'

import { AppStateSetupProvider } from './app-state-setup-provider'
import { SheetArea } from './sheet-area'
import { persistor, store } from './store'

/** What a customer has asked for, and how it ended, isn't told to the next one. */
const useAudience = () => useAppSelector(({ auth }) => auth.departures)
const Toasts = (props: { children: ReactNode }) => <ToastProvider audience={useAudience()} {...props} />
const Modals = (props: { children: ReactNode }) => <ModalProvider audience={useAudience()} {...props} />
function QuestionsGiveWay() {
  useGiveWay(useModal().dismiss)
  return null
}

/** Everything that screens rely on. Nothing is drawn until the stored state is back. */
export const AppProviders = ({ children }: { children: ReactNode }) => (
  <AppFrame>
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <AppStateSetupProvider>
          <ThemeProvider theme={theme}>
            <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
              <NavigationProvider linking={linking}>
                <Toasts>
                  <SheetArea>
                    <Modals>
                      <OutsidePressProvider>
                        <StatusBar />
                        <QuestionsGiveWay />
                        {children}
                        <LoadingSpinnerOverlay />
                      </OutsidePressProvider>
                    </Modals>
                  </SheetArea>
                </Toasts>
              </NavigationProvider>
            </SafeAreaProvider>
          </ThemeProvider>
        </AppStateSetupProvider>
      </PersistGate>
    </Provider>
  </AppFrame>
)

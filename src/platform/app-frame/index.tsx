import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'

/** What the system needs around the app: gestures, and room for the keyboard. */
export const AppFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <KeyboardProvider>{children}</KeyboardProvider>
  </GestureHandlerRootView>
)

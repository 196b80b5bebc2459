import { requireOptionalNativeModule } from 'expo'
import { BackHandler, Platform } from 'react-native'

const native = requireOptionalNativeModule<{ exitApp: () => void }>('ExitManager')

/** Ends the app's process. An iOS build brings the native module `ExitManager`; Android can do without. */
export const ExitManager = {
  exitApp: () => {
    if (native) native.exitApp()
    else if (Platform.OS === 'android') BackHandler.exitApp()
  },
}

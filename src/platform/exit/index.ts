import { reloadAppAsync } from 'expo'
import { BackHandler, Platform } from 'react-native'

export const ExitManager = {
  /** No phone lets an app end itself for good. Android puts it aside, and either way it starts afresh. */
  exitApp: () => {
    if (Platform.OS === 'android') BackHandler.exitApp()
    // Once its window is gone there is nothing to start: the next opening does.
    reloadAppAsync().catch(() => undefined)
  },
}

import { Linking, Platform } from 'react-native'

import { config } from '@/platform/config'

/** Opens the app's page in the phone's store, where a new version is had. */
export const openAppStore = async () => {
  await Linking.openURL(Platform.OS === 'ios' ? config.APP_STORE_URL : config.PLAY_STORE_URL)
}

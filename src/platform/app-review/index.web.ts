import { Linking } from 'react-native'

import { config } from '@/platform/config'

/** A browser has no app to rate, but the app's page in the store. */
export const rateApp = async () => {
  await Linking.openURL(config.PLAY_STORE_URL)
}

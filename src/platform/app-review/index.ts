import { isAvailableAsync, requestReview } from 'expo-store-review'
import { Linking, Platform } from 'react-native'

import { config } from '@/platform/config'

/** Asks for a rating: in the App Store on iOS, in the app itself on Android. */
export const rateApp = async () => {
  if (Platform.OS === 'ios') await Linking.openURL(config.APP_STORE_URL)
  else if (await isAvailableAsync()) await requestReview()
}

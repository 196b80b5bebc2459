import { requireOptionalNativeModule } from 'expo'
import { Linking, Platform } from 'react-native'

import { config } from '@/platform/config'

type StoreReview = { isAvailableAsync: () => Promise<boolean>; requestReview: () => Promise<void> }

/** Asks for a rating: in the App Store on iOS, in the app itself on Android, where the build has that prompt. */
export const rateApp = async () => {
  if (Platform.OS === 'ios') {
    await Linking.openURL(config.APP_STORE_URL)
    return
  }
  // A build with the package expo-store-review has the prompt.
  const prompt = requireOptionalNativeModule<StoreReview>('ExpoStoreReview')
  if (await prompt?.isAvailableAsync()) await prompt?.requestReview()
}

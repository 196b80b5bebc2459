import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

type Answer = { status: string }
type Transparency = {
  getPermissionsAsync: () => Promise<Answer>
  requestPermissionsAsync: () => Promise<Answer>
}

/** Asks once whether the app may follow the customer's activity. Only iOS knows this question. */
export const askToTrack = async () => {
  if (Platform.OS !== 'ios') return
  // A build with the package expo-tracking-transparency has the question.
  const transparency = requireOptionalNativeModule<Transparency>('ExpoTrackingTransparency')
  const answer = await transparency?.getPermissionsAsync()
  if (answer?.status === 'undetermined') await transparency?.requestPermissionsAsync()
}

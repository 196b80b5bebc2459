import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'

/** Asks whether the app may follow the customer's activity. Only iOS knows this question, and shows it once. */
export const askToTrack = async () => {
  await requestTrackingPermissionsAsync()
}

import { Linking } from 'react-native'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Opens a page outside the app. */
export const openPage = (address: string) => {
  Linking.openURL(address).catch(logErrorToAppInsights)
}

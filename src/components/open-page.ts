import { Linking } from 'react-native'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

const knownKinds = /^(https?|tel):/i

/** Opens a page, a document or a number outside the app. What can't be opened is recorded, and the screen stays. */
export const openPage = (address: string) => {
  if (knownKinds.test(address)) Linking.openURL(address).catch(logErrorToAppInsights)
  else logErrorToAppInsights(new Error(`No address to open: "${address.slice(0, 20)}"`))
}

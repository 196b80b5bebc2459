import { Linking } from 'react-native'

import type { SheetId } from '@/app/sheets'
import { SheetManager, type ShowOptions } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Other kinds could run something. */
const knownKinds = /^(https?|tel|mailto):/i

/** Opens a page, a document or a number outside the app. What can't be opened is recorded, and the screen stays. */
export const openPage = (address: string) => {
  if (knownKinds.test(address)) Linking.openURL(address).catch(logErrorToAppInsights)
  else logErrorToAppInsights(new Error(`No address to open: "${address.slice(0, 20)}"`))
}

/** Shows a sheet whose answer nobody waits for; else `SheetManager.show` gives it. */
export const openSheet = <Id extends SheetId>(id: Id, ...options: ShowOptions<Id>) => {
  SheetManager.show(id, ...options).catch(logErrorToAppInsights)
}

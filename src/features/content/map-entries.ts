import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Maps a list that editors fill. An entry that lacks what it needs is left out, and recorded. */
export const mapEntries = <Entry, Result>(entries: readonly Entry[], map: (entry: Entry) => Result) =>
  entries.flatMap((entry) => {
    try {
      return [map(entry)]
    } catch (error) {
      logErrorToAppInsights(error)
      return []
    }
  })

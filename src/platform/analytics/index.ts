import { uuid } from '@/platform/uuid'

type AnalyticsRecord = { name: string; params: object }

declare global {
  /** What was recorded since the app started, for whoever looks at the running page. */
  var analyticsRecords: AnalyticsRecord[] | undefined
}

const keep = 500

const record = (name: string, params: object) => {
  const records = (globalThis.analyticsRecords ??= [])
  records.push({ name, params })
  if (records.length > keep) records.shift()
}

let instanceId: string | undefined

/** Stands for the analytics service. A phone build plugs the service's own client in here. */
export const analyticsService = {
  logEvent: record,
  logScreenView: (params: object) => record('screen_view', params),
  setUserProperty: (name: string, value: string) => record('user_property', { [name]: value }),
  /** Tells this installation's records from those of others. */
  getAppInstanceId: () => Promise.resolve((instanceId ??= uuid())),
}

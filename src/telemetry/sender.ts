import { ApplicationInsights } from '@microsoft/applicationinsights-web'

import { config } from '@/platform/config'

import type { TelemetrySender } from './client'

/** The telemetry service's client. Import it only after the first screen: it is large. */
export const createSender = (): TelemetrySender => {
  const { AI_DEVOP_KEY, AI_INGESTION_ENDPOINT } = config
  const service = new ApplicationInsights({
    config: {
      connectionString: `InstrumentationKey=${AI_DEVOP_KEY};IngestionEndpoint=${AI_INGESTION_ENDPOINT}`,
      loggingLevelConsole: 0,
      maxBatchInterval: 5000,
      // The app records its own screens, requests and failures. What the client would gather by itself
      // holds whole addresses.
      enableAutoRouteTracking: false,
      disableAjaxTracking: true,
      disableFetchTracking: true,
      disableExceptionTracking: true,
      disableCookiesUsage: true,
      // Records wait in memory only: the browser would keep the customer's id with them in clear text.
      enableSessionStorageBuffer: false,
      // Or it asks an outside address for its settings.
      extensionConfig: { AppInsightsCfgSyncPlugin: { cfgUrl: '' } },
    },
  })
  service.loadAppInsights()
  return {
    track: (item) => service.core.track({ ...item, ext: {}, tags: [] }),
    setUser: (id) => service.setAuthenticatedUserContext(id),
    clearUser: () => service.clearAuthenticatedUserContext(),
  }
}

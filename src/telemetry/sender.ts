import { ApplicationInsights, type Sender } from '@microsoft/applicationinsights-web-basic'
import { AppState } from 'react-native'

import { config } from '@/platform/config'
import { uuid } from '@/platform/uuid'

import type { TelemetrySender } from './client'

/** The part of the service's client that sends, and nothing that gathers: the app records what it wants known. */
export const createSender = (): TelemetrySender => {
  const { AI_DEVOP_KEY, AI_INGESTION_ENDPOINT } = config
  const service = new ApplicationInsights({
    connectionString: `InstrumentationKey=${AI_DEVOP_KEY};IngestionEndpoint=${AI_INGESTION_ENDPOINT}`,
    loggingLevelConsole: 0,
    maxBatchInterval: 5000,
    disableCookiesUsage: true,
    // Records wait in memory only: the browser would keep the customer's id with them in clear text.
    enableSessionStorageBuffer: false,
  })
  // Whoever leaves may not come back.
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') service.getPlugin<Sender>('AppInsightsChannelPlugin').plugin.onunloadFlush()
  })

  const visit = uuid()
  const tags: Record<string, string> = {
    'ai.user.id': visit,
    'ai.session.id': visit,
    'ai.operation.id': visit,
    // What the service tells apps from servers by.
    'ai.device.type': 'Browser',
  }
  return {
    track: (item) => service.track({ ...item, tags: [{ ...tags }] }),
    setUser: (id) => {
      tags['ai.user.authUserId'] = id
    },
    clearUser: () => {
      delete tags['ai.user.authUserId']
    },
  }
}

import { device } from '@/platform/device'

import { api } from './api'
import { records } from './logger'

export const analyticsApi = api.injectEndpoints({
  endpoints: (build) => ({
    postCorrelationSession: build.mutation<void, void>({
      query: () => ({
        url: 'api/v1/analytics/correlation-session',
        method: 'POST',
        body: { origin: 'app/qdx' },
        headers: {
          'user-agent': `${device.systemName} - ${device.systemVersion}. Version: ${device.appVersion}. Build Number: ${device.buildNumber}.`,
        },
        responseHandler: 'text',
      }),
      onQueryStarted: records('ANALYTICS_API_POST_CORRELATION_SESSSION'),
    }),
  }),
})

export const { usePostCorrelationSessionMutation } = analyticsApi

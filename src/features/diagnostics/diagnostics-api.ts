import { api } from '@/api/api'
import { appInsightsApiLogger } from '@/api/logger'

export const diagnosticsApi = api.injectEndpoints({
  endpoints: (build) => ({
    getMinimumSupportVersion: build.query<{ minimumVersion?: string }, void>({
      query: () => '/api/v1/diagnostics/mobile-minimum-version',
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('DIAGNOSTICS_API_GET_MINIMUM_SUPPORTED_VERSION', queryFulfilled),
    }),
  }),
})

export const { useGetMinimumSupportVersionQuery } = diagnosticsApi

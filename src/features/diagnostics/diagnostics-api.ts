import { api } from '@/api/api'
import { records } from '@/api/logger'

export const diagnosticsApi = api.injectEndpoints({
  endpoints: (build) => ({
    getMinimumSupportVersion: build.query<{ minimumVersion?: string }, void>({
      extraOptions: { isAskedOnce: true },
      query: () => '/api/v1/diagnostics/mobile-minimum-version',
      onQueryStarted: records('DIAGNOSTICS_API_GET_MINIMUM_SUPPORTED_VERSION'),
    }),
  }),
})

export const { useGetMinimumSupportVersionQuery } = diagnosticsApi

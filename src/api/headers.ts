import type { RootState } from '@/app/store'
import { config } from '@/platform/config'
import { uuid } from '@/platform/uuid'
import { addCorrelationIdTelemetryProperty } from '@/telemetry/telemetry'

import type { RequestOptions } from './request-options'

type StoreApi = { getState: () => unknown; extraOptions?: unknown }

/** Sets the headers that every request of the retailer's services carries, anew for each attempt. */
export const setCommonApiHeaders = ({ headers, storeApi }: { headers: Headers; storeApi: StoreApi }) => {
  const { auth, customer, global } = storeApi.getState() as RootState
  const accessToken = auth.authResult?.accessToken
  const correlationId = uuid()

  if (accessToken) headers.set('authorization', `Bearer ${accessToken}`)
  else if (customer.customerId && (storeApi.extraOptions as RequestOptions | undefined)?.knowsById) {
    headers.set('x-qdx-globalcustomerid', customer.customerId)
  }

  addCorrelationIdTelemetryProperty(correlationId)
  headers.set('X-Qdx-Origin', 'app/qdx')
  headers.set('Accept-Language', 'en')
  headers.set('Ocp-Apim-Subscription-Key', config.APIM_SUB_KEY)
  headers.set('x-qdx-correlation-id', correlationId)
  if (global.principalCorrelationId) {
    headers.set('x-qdx-principal-correlation-id', global.principalCorrelationId)
  }
  if (global.sessionCorrelationId) {
    headers.set('x-qdx-correlation-session-id', global.sessionCorrelationId)
  }
  return headers
}

/** The same as the request layer's header step. */
export const prepareHeaders = (headers: Headers, storeApi: StoreApi) =>
  setCommonApiHeaders({ headers, storeApi })

import type { BaseQueryApi } from '@reduxjs/toolkit/query'

import type { AppDispatch, RootState } from '@/app/store'

export type StoreApi = { dispatch: AppDispatch; getState: () => RootState }

/** The app's store, as an endpoint is handed it without its types. */
export const storeOf = (api: Pick<BaseQueryApi, 'dispatch' | 'getState'>) => api as StoreApi

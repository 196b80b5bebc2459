import { configureStore } from '@reduxjs/toolkit'

import { reducers } from '@/app/reducers'
import type { AppDispatch } from '@/app/store'

import { api } from './api'

let forget: (() => void) | undefined
// Answers that are held keep their timers, and those keep the process.
afterEach(() => forget?.())

/** The app's state without its storage and listeners, new for each test. */
export const testStore = () => {
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) =>
      standard({ immutableCheck: false, serializableCheck: false }).concat(api.middleware),
  })
  forget = () => store.dispatch(api.util.resetApiState())
  return { getState: store.getState, dispatch: store.dispatch as AppDispatch }
}

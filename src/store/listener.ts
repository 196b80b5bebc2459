import { addListener, createListenerMiddleware } from '@reduxjs/toolkit'

import type { AppDispatch, RootState } from '@/app/store'

export const listenerMiddleware = createListenerMiddleware()

/** Runs an effect after each dispatch of an action, once the state has changed. */
export const startAppListening = listenerMiddleware.startListening.withTypes<RootState, AppDispatch>()
export const addAppListener = addListener.withTypes<RootState, AppDispatch>()

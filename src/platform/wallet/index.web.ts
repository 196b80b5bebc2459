import type { AddPassResult } from './types'

// A browser has no wallet.
export const canAddPasses = () => Promise.resolve(false)
export const containsPass = (_pass: string) => Promise.resolve(false)
export const addPass = (_pass: string) => Promise.resolve()
export const addPassJWT = (_token: string) => Promise.resolve()
export const addPassResultListener = (_listener: (result: AddPassResult) => void) => () => undefined

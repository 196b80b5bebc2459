import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

import type { AddPassResult } from './types'

type WalletModule = {
  canAddPasses: () => Promise<boolean>
  containsPass: (pass: string) => Promise<boolean>
  addPass: (pass: string) => Promise<void>
  addPassJWT: (token: string) => Promise<void>
  addListener: (event: 'addPassResult', listener: (result: AddPassResult) => void) => { remove: () => void }
}

/** A phone build brings the native module `WalletManager`, over Apple Wallet or Google Wallet. */
const native = requireOptionalNativeModule<WalletModule>('WalletManager')

export const canAddPasses = async () => (await native?.canAddPasses()) ?? false

/** Only Apple's wallet tells. */
export const containsPass = async (pass: string) =>
  Platform.OS === 'ios' ? ((await native?.containsPass(pass)) ?? false) : false

/** Opens the wallet's own page for adding a pass. What becomes of it comes as a result event. */
export const addPass = async (pass: string) => native?.addPass(pass)

/** The same for Google's wallet, which takes a signed token. */
export const addPassJWT = async (token: string) =>
  Platform.OS === 'android' ? native?.addPassJWT(token) : undefined

/** Calls back with what became of each pass that was handed to the wallet. Returns how to end that. */
export const addPassResultListener = (listener: (result: AddPassResult) => void) => {
  const subscription = native?.addListener('addPassResult', listener)
  return () => subscription?.remove()
}

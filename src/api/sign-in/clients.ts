import type { B2cInstance } from './auth-slice'
import { B2CClient } from './b2c-client'
import { b2cConfig, b2cScopes, VarnelB2cConfig, VarnelB2cScopes } from './b2c-config'

export const b2cClient = new B2CClient(b2cConfig)
export const VarnelB2cClient = new B2CClient(VarnelB2cConfig)

type SignInConfiguration = { client: B2CClient; scopes: string[] }

export const signInConfigurations: Record<B2cInstance, SignInConfiguration> = {
  Varnel: { client: VarnelB2cClient, scopes: VarnelB2cScopes },
  QDX: { client: b2cClient, scopes: b2cScopes },
}

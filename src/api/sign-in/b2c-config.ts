import { Platform } from 'react-native'

import { config } from '@/platform/config'
import { device } from '@/platform/device'

export type B2cConfig = {
  auth: {
    clientId: string
    bundleId: string
    /** The address of each policy. */
    policies: { signInSignUp: string; passwordChange?: string; passwordReset?: string }
    redirectUri?: string
  }
  androidConfigOptions: { broker_redirect_uri_registered: boolean; authorization_user_agent: 'DEFAULT' }
}

/** The previous app's own id on Android, with which its sign-in configuration is registered. */
const varnelPackage = 'com.tovenwick.vip'

const isAndroid = Platform.OS === 'android'

const makeConfig = (prefix: '' | 'VARNEL_', packageId: string): B2cConfig => ({
  auth: {
    clientId:
      config[
        isAndroid ? (`${prefix}MSAL_ANDROID_CLIENT_ID` as const) : (`${prefix}MSAL_IOS_CLIENT_ID` as const)
      ],
    bundleId: device.bundleId,
    policies: {
      signInSignUp: config[`${prefix}MSAL_AUTHORITY_URL`],
      passwordChange: config[`${prefix}MSAL_CHANGE_PASSWORD_URL`],
    },
    redirectUri: isAndroid
      ? `msauth://${packageId}/${encodeURIComponent(config[`${prefix}MSAL_ANDROID_REDIRECT_URI`])}`
      : undefined,
  },
  androidConfigOptions: { broker_redirect_uri_registered: false, authorization_user_agent: 'DEFAULT' },
})

export const b2cConfig = makeConfig('', device.bundleId)
export const VarnelB2cConfig = makeConfig('VARNEL_', varnelPackage)

export const b2cScopes = [b2cConfig.auth.clientId]
export const VarnelB2cScopes = [VarnelB2cConfig.auth.clientId]

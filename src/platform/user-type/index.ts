import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

import { device } from '@/platform/device'

type PreviousApp = {
  readGenericPassword: (options: typeof iosKeyChainOptions) => Promise<string | null>
  readPreference: (file: string, key: string) => Promise<string | null>
}

export const iosKeyChainOptions = { service: '', key: 'com.Tovenwick.VIPuserType' }

/** Reads what the previous app left on the phone. A phone build brings this module; without it there is nothing. */
const previousApp = requireOptionalNativeModule<PreviousApp>('PreviousApp')

/** The kind of user that the previous app remembered, if it was ever installed here. */
export const readUserType: undefined | (() => Promise<string | null | undefined>) = async () =>
  Platform.OS === 'ios'
    ? previousApp?.readGenericPassword(iosKeyChainOptions)
    : previousApp?.readPreference(`${device.bundleId}_preferences`, 'key_user_type')

import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'
import { getGenericPassword } from 'react-native-keychain'

import { device } from '@/platform/device'

type PreviousApp = { readPreference: (file: string, key: string) => Promise<string | null> }

export const iosKeyChainOptions = { service: '', key: 'com.Tovenwick.VIPuserType' }

const readKeychain = async () => {
  const entry = await getGenericPassword(iosKeyChainOptions)
  return entry ? entry.password : null
}

/** An Android build brings the native module `PreviousApp`; without it there is nothing to read. */
const readPreference = async () =>
  requireOptionalNativeModule<PreviousApp>('PreviousApp')?.readPreference(
    `${device.bundleId}_preferences`,
    'key_user_type',
  )

/** The kind of user that the previous app remembered, if it was ever installed here. */
export const readUserType: undefined | (() => Promise<string | null | undefined>) =
  Platform.OS === 'ios' ? readKeychain : readPreference

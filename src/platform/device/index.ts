import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'

import type { DeviceInformation } from './types'

const bundleId = Application.applicationId ?? ''

export const device: DeviceInformation = {
  platformName: Platform.OS === 'ios' ? 'IOS' : 'ANDROID',
  name: () => Promise.resolve(Device.deviceName ?? Device.modelName ?? 'unknown'),
  systemName: Device.osName ?? Platform.OS,
  systemVersion: Device.osVersion ?? String(Platform.Version),
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId,
  isProduction: !bundleId || bundleId.includes('prod'),
}

import app from '../../../app.json'
import type { DeviceInformation } from './types'

const bundleId = process.env.EXPO_PUBLIC_BUNDLE_ID ?? ''

const browsers = ['Edg', 'OPR', 'Firefox', 'Chrome', 'Safari']

export const device: DeviceInformation = {
  platformName: 'WEB',
  name: () => {
    const agent = globalThis.navigator?.userAgent ?? ''
    return Promise.resolve(browsers.find((browser) => agent.includes(`${browser}/`)) ?? 'browser')
  },
  systemName: 'Web',
  systemVersion:
    /(?:Firefox|Chrome|Version)\/([\d.]+)/.exec(globalThis.navigator?.userAgent ?? '')?.[1] ?? '',
  appVersion: app.expo.version,
  buildNumber: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '1',
  bundleId,
  isProduction: !bundleId || bundleId.includes('prod'),
}

export type DeviceInformation = {
  platformName: 'IOS' | 'ANDROID' | 'WEB'
  name: () => Promise<string>
  systemName: string
  systemVersion: string
  appVersion: string
  buildNumber: string
  bundleId: string
  /** Whoever can't say which build this is has a production build: developer tools stay hidden. */
  isProduction: boolean
}

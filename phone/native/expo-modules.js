const { createHash, randomBytes, randomUUID } = require('node:crypto')
const { ExpoFetchModule } = require('./network')
const photos = require('./photos')
const { isAndroid, settings } = require('./settings')
require('./links')

const { expo, phone } = globalThis

const answered = async (status) => ({ granted: true, status, canAskAgain: true, expires: 'never' })
const cameraPermission = async () => ({ ...(await answered('denied')), granted: phone.allowsCamera === true })
const ask = (question) => () => {
  phone.asked.push(question)
  return answered('granted')
}

Object.assign(expo.modules, photos, {
  ExpoFetchModule,
  ExpoCrypto: {
    randomUUID,
    getRandomValues: (bytes) => void bytes.set(randomBytes(bytes.length)),
    digestStringAsync: async (algorithm, text, { encoding }) =>
      createHash(algorithm.replace('-', '')).update(text).digest(encoding),
  },
  ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
  ExpoSecureStore: {
    getValueWithKeySync: (key) => phone.keychain.get(key) ?? null,
    setValueWithKeySync: (value, key) => void phone.keychain.set(key, value),
  },
  ExpoApplication: {
    applicationId: isAndroid ? settings.android.package : settings.ios.bundleIdentifier,
    nativeApplicationVersion: settings.version,
    nativeBuildVersion: '1',
  },
  ExpoDevice: { deviceName: 'Test phone', osName: isAndroid ? 'Android' : 'iOS', osVersion: '20' },
  ExpoLocation: {
    requestForegroundPermissionsAsync: ask('location'),
    getCurrentPositionAsync: async () => ({ coords: phone.position }),
  },
  ExpoTrackingTransparency: { requestPermissionsAsync: ask('tracking') },
  ExpoCamera: {
    getCameraPermissionsAsync: cameraPermission,
    requestCameraPermissionsAsync: cameraPermission,
  },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: ask('review') },
  ExpoWebBrowser: {
    // iOS has a sheet that gives the address it came back to; Android a browser that opens the app by a link.
    openAuthSessionAsync: async (url) => ({ type: 'success', url: await phone.browse(url) }),
    openBrowserAsync: async (url, { createTask = true }) => {
      phone.isUnderPage = !createTask
      phone.browse(url).then((answer) => {
        phone.isUnderPage = false
        phone.openLink(answer)
      })
      return { type: 'opened' }
    },
  },
  ExpoLinking: { getLinkingURL: () => null },
  ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide: () => void (phone.isLaunching = false) },
  ExpoFontLoader: { loadAsync: async () => undefined, getLoadedFonts: () => [] },
  ExpoImage: { loadAsync: async () => ({ width: 320, height: 240 }) },
  ExpoAsset: { downloadAsync: async (url) => url },
})
expo.reloadAppAsync = async () => void phone.asked.push('restart')
expo.getViewConfig = () => ({ validAttributes: {}, directEventTypes: {} })
// The preset's stand-in for this package would answer for modules that are missing.
jest.unmock('expo-modules-core')

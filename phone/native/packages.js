// Storage that outlives a start of the app.
jest.mock('react-native-mmkv', () => ({
  createMMKV: ({ id }) => {
    const { disk } = globalThis.phone
    if (!disk.has(id)) disk.set(id, new Map())
    const entries = disk.get(id)
    return {
      getString: (key) => entries.get(key),
      set: (key, value) => void entries.set(key, value),
      remove: (key) => entries.delete(key),
      clearAll: () => entries.clear(),
      trim() {},
    }
  },
}))

jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: require('./web-view').NativeWebView,
  Commands: {},
}))
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: require('./web-view').RNCWebViewModule,
}))
jest.mock('react-native-maps', () => {
  const { View } = require('react-native')
  return { __esModule: true, default: View, Marker: View }
})

// Packages that bring a stand-in for their own native half.
require('react-native-gesture-handler/jestSetup')
jest.mock('react-native-gesture-handler/lib/module/mocks/module', () => ({
  __esModule: true,
  default: require('./gestures'),
}))
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}))
jest.mock('react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings', () => ({
  installUIRuntimeBindings: () => undefined,
}))

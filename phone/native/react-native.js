const { isAndroid } = require('./settings')

const { phone } = globalThis

// Requests, forms and files are React Native's own in place of Node's, with what Expo adds to them.
jest.unmock('expo/src/winter/FormData')
require('react-native/Libraries/Core/setUpXHR')
jest.isolateModules(() => require('expo/src/winter'))

jest.mock('react-native/Libraries/Linking/Linking', () => ({
  __esModule: true,
  default: {
    openURL: (url) => {
      if (!url) throw new Error('Invalid URL: cannot be empty')
      globalThis.phone.opened.push(url)
      return Promise.resolve()
    },
    canOpenURL: async () => true,
    openSettings: async () => undefined,
    addEventListener: (_event, listener) => {
      globalThis.phone.linkListeners.add(listener)
      return { remove: () => globalThis.phone.linkListeners.delete(listener) }
    },
  },
}))

jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: {
    currentState: 'active',
    addEventListener: (_event, listener) => {
      globalThis.phone.stateListeners.add(listener)
      return { remove: () => globalThis.phone.stateListeners.delete(listener) }
    },
  },
}))

jest.mock('react-native/Libraries/Alert/Alert', () => ({
  __esModule: true,
  default: { alert: (title, _message, buttons) => (globalThis.phone.alert = { title, buttons }) },
}))

phone.lookElsewhere = () => {
  const tell = (state) => [...phone.stateListeners].forEach((listener) => listener(state))
  tell('background')
  // A page in the app's own task still lies over it.
  if (!phone.isUnderPage) tell('active')
}

/** Adds what React Native's own stand-ins lack. Each start of the app loads them anew. */
phone.prepare = (link = null) => {
  const {
    BackHandler,
    Keyboard,
    Linking,
    NativeModules,
    ScrollView,
    UIManager,
    View,
  } = require('react-native')
  phone.isLaunching = true
  phone.typingIn = undefined
  Keyboard.dismiss = () => void (phone.typingIn = undefined)
  // A slow phone takes its time.
  Linking.getInitialURL = () =>
    new Promise((resolve) => (link ? setTimeout(resolve, 300, link) : resolve(null)))
  BackHandler.exitApp = () => void phone.asked.push('leave')
  UIManager.getViewManagerConfig = () => ({ Commands: {} })
  View.prototype.getBoundingClientRect = () => ({ top: 0 })
  View.prototype.measureLayout = (_page, tell) => tell(0, 0, 0, 0)
  ScrollView.prototype.getInnerViewRef = () => ({})
  ScrollView.prototype.scrollTo = () => void phone.asked.push('scroll')
  const network = {
    configure() {},
    addListener() {},
    removeListeners() {},
    // Android doesn't know its network yet when it starts an app.
    getCurrentState: async () =>
      isAndroid
        ? { type: 'unknown', isConnected: false, isInternetReachable: false, details: null }
        : { type: 'wifi', isConnected: true, details: null },
  }
  Object.defineProperty(NativeModules, 'RNCNetInfo', { configurable: true, value: network })
  NativeModules.RNKeychainManager = { getGenericPasswordForOptions: async () => false }
  for (const name of ['DatePicker', 'TimePicker', 'MaterialDatePicker', 'MaterialTimePicker'])
    NativeModules[`RNC${name}`] = {}
}

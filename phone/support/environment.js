const { randomUUID } = require('node:crypto')
const { runInContext } = require('node:vm')
const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment.js')

/** What Node has and phones lack: code that uses it must fail here too. */
const lacks = {
  globalThis: [
    ...['crypto', 'Crypto', 'CryptoKey', 'SubtleCrypto', 'localStorage', 'sessionStorage', 'Storage'],
    ...['BroadcastChannel', 'MessageChannel', 'MessagePort', 'EventSource', 'URLPattern'],
    ...['CompressionStream', 'DecompressionStream', 'WebAssembly', 'CloseEvent'],
    ...['DisposableStack', 'AsyncDisposableStack', 'SuppressedError'],
  ],
  Intl: [
    ...['PluralRules', 'ListFormat', 'RelativeTimeFormat', 'DurationFormat', 'DisplayNames', 'Segmenter'],
    ...['Locale', 'supportedValuesOf'],
  ],
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  RegExp: ['escape'],
}

class PhoneEnvironment extends TestEnvironment {
  constructor(...settings) {
    super(...settings)
    const { global } = this
    for (const [owner, names] of Object.entries(lacks)) {
      const object = runInContext(owner, this.context)
      for (const name of names) delete object[name]
    }
    Object.defineProperty(global, 'navigator', { value: { product: 'ReactNative' } })
    // Neither timers nor answers wake an app that was closed.
    this.starts = 0
    for (const name of ['setTimeout', 'setInterval']) {
      const begin = global[name]
      global[name] = (work, time, ...values) => {
        const { starts } = this
        const isLimit = global.phone?.silent && time >= 30_000 && time <= 60_000
        return begin(() => starts !== this.starts || work(...values), isLimit ? 2000 : time).unref()
      }
    }
    /** The phone itself, which `native/` builds on and `app.tsx` hands to the journeys. */
    global.phone = {
      fetch,
      whileOpen: async (answer) => {
        const { starts } = this
        const value = await answer
        return starts === this.starts ? value : new Promise(() => {})
      },
      endApp: () => {
        this.starts += 1
      },
      session: randomUUID(),
      disk: new Map(),
      keychain: new Map(),
      opened: [],
      asked: [],
      lost: [],
      strangers: [],
      linkListeners: new Set(),
      stateListeners: new Set(),
      position: { latitude: 53.33, longitude: -2.23 },
    }
  }

  async teardown() {
    this.global.phone.endApp()
    await super.teardown()
  }
}

module.exports = PhoneEnvironment
module.exports.TestEnvironment = PhoneEnvironment

const { randomUUID } = require('node:crypto')
const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment.js')

/** What Node has and the engine of phones lacks: code that uses it must fail here too. */
const notOnPhones = ['crypto', 'localStorage', 'sessionStorage', 'BroadcastChannel']
const notInIntl = ['PluralRules', 'ListFormat', 'RelativeTimeFormat', 'DisplayNames', 'Segmenter', 'Locale']

class PhoneEnvironment extends TestEnvironment {
  constructor(...settings) {
    super(...settings)
    const { global } = this
    for (const name of notOnPhones) Object.defineProperty(global, name, { value: undefined })
    for (const name of notInIntl) delete global.Intl[name]
    Object.defineProperty(global, 'navigator', { value: { product: 'ReactNative' } })
    // The app's timers end with its journey.
    for (const name of ['setTimeout', 'setInterval']) {
      const begin = global[name]
      global[name] = (work, time, ...values) => begin(() => this.isOver || work(...values), time).unref()
    }
    /** The phone itself, which `native/` builds on and `app.tsx` hands to the journeys. */
    global.phone = {
      fetch,
      session: randomUUID(),
      disk: new Map(),
      keychain: new Map(),
      opened: [],
      asked: [],
      lost: [],
      linkListeners: new Set(),
      position: { latitude: 53.33, longitude: -2.23 },
    }
  }

  async teardown() {
    this.isOver = true
    await super.teardown()
  }
}

module.exports = PhoneEnvironment
module.exports.TestEnvironment = PhoneEnvironment

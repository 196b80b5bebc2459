const { TestEnvironment } = require('jest-environment-jsdom')

/** The browser that tests run in, with what real browsers have and jsdom lacks. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup()
    Object.assign(this.global, {
      fetch,
      Headers,
      Request,
      Response,
      // Requests take no other kind than their own.
      AbortController,
      AbortSignal,
      TextEncoder,
      TextDecoder,
      structuredClone,
    })
    if (!this.global.crypto?.subtle) Object.defineProperty(this.global, 'crypto', { value: crypto })
  }
}

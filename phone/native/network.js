const { expo, phone } = globalThis

/** The sandbox knows each journey by its session. */
phone.send = (url, { headers = [], ...request } = {}) =>
  phone.fetch(url, { ...request, headers: [...headers, ['x-sandbox-session', phone.session]] })

class NativeResponse extends expo.SharedObject {
  get _rawHeaders() {
    return [...this.answer.headers]
  }
  get status() {
    return this.answer.status
  }
  get statusText() {
    return this.answer.statusText
  }
  get url() {
    return this.answer.url
  }
  get redirected() {
    return this.answer.redirected
  }
  text() {
    return phone.whileOpen(this.answer.text())
  }
  arrayBuffer() {
    return phone.whileOpen(this.answer.arrayBuffer())
  }
  async startStreaming() {
    return new Uint8Array(await phone.whileOpen(this.answer.arrayBuffer()))
  }
  cancelStreaming() {}
}

class NativeRequest extends expo.SharedObject {
  constructor(response) {
    super()
    this.response = response
  }
  async start(url, { headers, method, redirect }, body) {
    if (!url.startsWith(process.env.EXPO_PUBLIC_SERVER)) phone.strangers.push(url)
    if (phone.unreachable?.test(url)) {
      phone.lost.push(url)
      throw new Error('The network connection was lost.')
    }
    if (phone.silent?.test(url)) {
      phone.lost.push(url)
      // Without any limit of its own, as on a phone.
      await new Promise((_, reject) => (this.end = reject))
    }
    this.response.answer = await phone.whileOpen(phone.send(url, { headers, method, redirect, body }))
  }
  cancel() {
    this.end?.(new Error('The request was cancelled.'))
  }
}

exports.ExpoFetchModule = { NativeRequest, NativeResponse }

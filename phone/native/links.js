const { isAndroid, settings } = require('./settings')

const { phone } = globalThis

/** Android opens the app only by links that its manifest names. */
const isOurs = (url) => {
  const named = [{ scheme: settings.scheme }, ...settings.android.intentFilters.flatMap(({ data }) => data)]
  return named.some(({ scheme, host = '' }) => url.startsWith(`${scheme}://${host}`))
}

phone.openLink = (url) => {
  if (!isAndroid || isOurs(url)) for (const listener of phone.linkListeners) listener({ url })
}

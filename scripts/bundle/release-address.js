const stores = { ios: 'EXPO_PUBLIC_APP_STORE_URL', android: 'EXPO_PUBLIC_PLAY_STORE_URL' }

/** The phone that Xcode or Gradle asks for a release's code for, which they do by this command. */
const phoneOf = (args) => {
  const valueOf = (option) => args[args.indexOf(option) + 1]
  const isRelease = args.includes('export:embed') && valueOf('--dev') === 'false'
  return isRelease && valueOf('--platform') !== 'web' ? valueOf('--platform') : undefined
}

/**
 * What is wrong with a release's addresses a customer would only see as an app that loads nothing, or that can't be
 * updated. So the build says it.
 */
exports.checkAddresses = (args, settings) => {
  const phone = phoneOf(args)
  if (!phone) return
  if (!settings.EXPO_PUBLIC_SERVER)
    throw new Error('A release needs the address of its server: set EXPO_PUBLIC_SERVER to one with https.')
  const store = stores[phone]
  if (!settings[store])
    throw new Error(`A release needs the app's page in the store, where customers update it: set ${store}.`)
  for (const [name, value] of Object.entries(settings))
    if (name.startsWith('EXPO_PUBLIC_') && value.startsWith('http:'))
      throw new Error(`Phones allow a release only addresses with https, but ${name} is "${value}".`)
}

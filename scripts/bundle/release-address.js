/** Xcode and Gradle ask for a release's code by this command. */
const isRelease = (args) => {
  const valueOf = (option) => args[args.indexOf(option) + 1]
  return args.includes('export:embed') && valueOf('--dev') === 'false' && valueOf('--platform') !== 'web'
}

/**
 * Phones refuse addresses that begin with http: in a release, and a customer would only see that nothing loads.
 * So the build says it.
 */
exports.checkAddresses = (args, settings) => {
  if (!isRelease(args)) return
  const { EXPO_PUBLIC_SERVER: server } = settings
  if (!server)
    throw new Error('A release needs the address of its server: set EXPO_PUBLIC_SERVER to one with https.')
  for (const [name, value] of Object.entries(settings))
    if (name.startsWith('EXPO_PUBLIC_') && value.startsWith('http:'))
      throw new Error(`Phones allow a release only addresses with https, but ${name} is "${value}".`)
}

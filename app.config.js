/** What the settings of a build add to app.json. */
module.exports = ({ config: app }) => {
  const id = process.env.APP_ID || 'com.tovenwick.app.dev'
  const { android } = app
  // The stores refuse a number twice.
  const build = process.env.APP_BUILD || '1'
  // The sign-in page leads back to the app by its own name, or by that of the app before it.
  const data = [id, 'com.tovenwick.vip'].map((host) => ({ scheme: 'msauth', host }))
  return {
    ...app,
    ios: { ...app.ios, bundleIdentifier: id, buildNumber: build },
    android: {
      ...android,
      package: id,
      versionCode: Number(build),
      intentFilters: [{ action: 'VIEW', category: ['DEFAULT', 'BROWSABLE'], data }],
      config: { googleMaps: { apiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY } },
    },
  }
}

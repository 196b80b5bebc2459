import { openAuthSessionAsync } from 'expo-web-browser'

import type { SignInPage } from './types'

export const defaultRedirectUri = (bundleId = '') => `msauth.${bundleId}://auth`

export const preparePage = (_isProbablyUnneeded: boolean): SignInPage => ({
  show: async (_state, redirectUri, makeUrl) => {
    const result = await openAuthSessionAsync(await makeUrl(), redirectUri)
    return result.type === 'success' ? result.url : null
  },
  close: () => undefined,
})

/** A phone may ask for a sign-in at any time. */
export const backgroundPage = () => preparePage(false)

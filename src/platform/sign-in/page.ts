import { openAuthSessionAsync } from 'expo-web-browser'

import type { SignInPage } from './types'

export const defaultRedirectUri = (bundleId = '') => `msauth.${bundleId}://auth`

export const preparePage = (_isProbablyUnneeded: boolean): SignInPage => ({
  show: async (_state, redirectUri, makeUrl) => {
    // In a task of its own, Android leaves the page behind when the customer comes back from another app, such as with a
    // code from an e-mail, and that counts as closing it.
    const result = await openAuthSessionAsync(await makeUrl(), redirectUri, { createTask: false })
    return result.type === 'success' ? result.url : null
  },
  close: () => undefined,
})

/** A phone may ask for a sign-in at any time. */
export const backgroundPage = () => preparePage(false)

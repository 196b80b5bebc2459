const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('tovenwick-app')

const signedOut = 'signed-out'

/** Tabs don't answer each other: somebody may have signed in again where the news came from. */
let isReacting = false

/** The same app open in other tabs of this browser. */
export const otherTabs = {
  announceSignOut: () => {
    if (!isReacting) channel?.postMessage(signedOut)
  },
  onSignOut: (react: () => void) =>
    channel?.addEventListener('message', ({ data }) => {
      if (data !== signedOut) return
      isReacting = true
      react()
      isReacting = false
    }),
}

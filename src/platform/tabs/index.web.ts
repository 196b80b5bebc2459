const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('tovenwick-app')

/** Tabs don't answer each other: somebody may have signed in again where the news came from. */
let isReacting = false

/** The same app open in other tabs of this browser. */
export const otherTabs = {
  announceSignOut: () => {
    if (!isReacting) channel?.postMessage('signed-out')
  },
  onSignOut: (react: () => void) =>
    channel?.addEventListener('message', () => {
      isReacting = true
      react()
      isReacting = false
    }),
}

const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('tovenwick-app')

/** The same app open in other tabs of this browser. */
export const otherTabs = {
  announceSignOut: () => channel?.postMessage('signed-out'),
  onSignOut: (react: () => void) => channel?.addEventListener('message', react),
}

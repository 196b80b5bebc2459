let channel: BroadcastChannel | undefined
/** Opened by whoever needs it first: an open one keeps a process alive that is not a browser's. */
const open = () =>
  typeof BroadcastChannel === 'undefined' ? undefined : (channel ??= new BroadcastChannel('tovenwick-app'))

const signedOut = 'signed-out'
type SignIn = { signedInWith: string }

/** Tabs don't answer each other: somebody may have signed in again where the news came from. */
let isReacting = false

/** The same app open in other tabs of this browser. */
export const otherTabs = {
  announceSignOut: () => {
    if (!isReacting) open()?.postMessage(signedOut)
  },
  onSignOut: (react: () => void) =>
    open()?.addEventListener('message', ({ data }) => {
      if (data !== signedOut) return
      isReacting = true
      react()
      isReacting = false
    }),
  /** Somebody has signed in who had begun this basket as a guest. */
  announceSignIn: (basketId: string) => open()?.postMessage({ signedInWith: basketId } satisfies SignIn),
  onSignIn: (react: (basketId: string) => void) =>
    open()?.addEventListener('message', ({ data }: MessageEvent<SignIn | string>) => {
      if (typeof data === 'object') react(data.signedInWith)
    }),
}

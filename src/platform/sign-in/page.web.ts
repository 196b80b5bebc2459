import type { SignInPage } from './types'

export const defaultRedirectUri = (_bundleId?: string) => `${location.origin}/auth.html`

const openWindow = () => {
  const opened = window.open('about:blank', '_blank', 'popup,width=480,height=720')
  if (opened) {
    opened.document.title = 'Signing in'
    opened.document.body.textContent = 'One moment, please…'
    opened.document.body.style.cssText =
      'font:18px system-ui;display:grid;place-items:center;height:90vh;margin:0'
  }
  return opened
}

/** The window opens at once, unless it will hardly be needed: then only when there is something to show. */
export const preparePage = (isProbablyUnneeded: boolean): SignInPage => {
  let popup = isProbablyUnneeded ? undefined : openWindow()

  return {
    show: async (state, _redirectUri, makeUrl) => {
      popup ??= openWindow()
      const shown = popup
      if (!shown) throw new Error('The browser blocked the sign-in window')
      // The page that the service returns to answers on this channel: it may have lost its opener.
      const channel = new BroadcastChannel(`signin-${state}`)
      let watch: ReturnType<typeof setInterval> | undefined
      try {
        const answer = new Promise<string | null>((resolve) => {
          channel.onmessage = ({ data }: MessageEvent<string>) => resolve(data)
          // A page cut off from its opener looks closed at once, but then it is the popup that has the focus.
          let looksClosed = 0
          watch = setInterval(() => {
            looksClosed = shown.closed && document.hasFocus() ? looksClosed + 1 : 0
            if (looksClosed > 2) resolve(null)
          }, 300)
        })
        const url = await makeUrl()
        if (!shown.closed) shown.location.href = url
        return await answer
      } finally {
        clearInterval(watch)
        channel.close()
        shown.close()
      }
    },
    close: () => popup?.close(),
  }
}

export const backgroundPage = (): SignInPage => {
  throw new Error('A sign-in page opens only from a press')
}

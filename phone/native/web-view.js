import { runInNewContext } from 'node:vm'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'

const { phone } = globalThis
const isAndroid = process.env.EXPO_OS === 'android'

/** Questions to the app whether a page may load. */
const questions = new Map()
export const RNCWebViewModule = {
  shouldStartLoadWithLockIdentifier: (mayLoad, number) => questions.get(number)(mayLoad),
}

const scripts = (page) => Array.from(page.matchAll(/<script>([^]*?)<\/script>/g), ([, script]) => script)

/** A page within the app, as the phone's own view shows it. Its scripts run, with no more of a document than a head. */
export function NativeWebView({ newSource, messagingEnabled, injectedJavaScript, ...props }) {
  const { uri } = newSource
  const { hasOnOpenWindowEvent } = props
  const tell = useEffectEvent((event, nativeEvent) =>
    props[event]?.({ nativeEvent, persist() {}, isDefaultPrevented: () => false }),
  )
  const run = useEffectEvent((text) => {
    const head = []
    const document = { createElement: () => ({}), head: { appendChild: (tag) => head.push(tag) } }
    const postMessage = (data) => tell('onMessage', { data })
    const window = messagingEnabled ? { ReactNativeWebView: { postMessage } } : {}
    const own = injectedJavaScript && (isAndroid || messagingEnabled) ? [injectedJavaScript] : []
    for (const script of [...scripts(text), ...own])
      try {
        runInNewContext(script, { window, document })
      } catch {
        // Whatever a page does wrong, it is no fault of the app.
      }
    return head
  })

  useEffect(() => {
    const load = async (url) => {
      tell('onLoadingStart', { url })
      if (phone.unreachable?.test(url)) {
        phone.lost.push(url)
        tell('onLoadingError', { url, code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' })
        return
      }
      const answer = await phone.send(url)
      const head = run(await answer.text())
      Object.assign(page, { address: answer.url, head })
      tell('onLoadingFinish', { url: answer.url })
    }
    const mayLoad = (url) =>
      new Promise((answer) => {
        const lockIdentifier = questions.size + 1
        questions.set(lockIdentifier, answer)
        tell('onShouldStartLoadWithRequest', { url, lockIdentifier, ...(!isAndroid && { isTopFrame: true }) })
      })
    const page = {
      follow: async (url) => {
        if (await mayLoad(url)) await load(url)
      },
      openWindow: async (url) => {
        if (hasOnOpenWindowEvent) tell('onOpenWindow', { targetUrl: url })
        else if (!isAndroid) await page.follow(url)
      },
      end: () => tell(isAndroid ? 'onRenderProcessGone' : 'onContentProcessDidTerminate', {}),
    }
    phone.page = page
    void load(uri)
  }, [uri, hasOnOpenWindowEvent])
  return <View {...props} />
}

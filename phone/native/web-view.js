import { runInNewContext } from 'node:vm'
import { useEffect } from 'react'
import { View } from 'react-native'

const scripts = (page) => Array.from(page.matchAll(/<script>([^]*?)<\/script>/g), ([, script]) => script)

/** A page within the app. Where the app listens, the page's scripts run and may post to it; they have no document. */
export function WebView({ source: { uri }, onMessage, ...props }) {
  useEffect(() => {
    if (!onMessage) return
    const window = { ReactNativeWebView: { postMessage: (data) => onMessage({ nativeEvent: { data } }) } }
    const load = async () => {
      const page = await (await globalThis.phone.send(uri)).text()
      for (const script of scripts(page)) runInNewContext(script, { window })
    }
    void load()
  }, [uri, onMessage])
  return <View {...props} source={{ uri }} />
}

import { useId, useMemo, useState } from 'react'

import { useFetchJWTQuery } from '@/features/checkout/payment-cards-api'
import { config } from '@/platform/config'
import { WebPage } from '@/platform/web-page'

import { createOnMessage, type OnSessionIdReady } from './create-on-message'

type DDCWebviewProps = {
  Bin: string
  onSessionIdReady?: OnSessionIdReady | undefined
  /** The page can't be loaded, not at a second try either. */
  onFailure?: () => void
}

/** What the page logs is posted to the app in place of the phone's own log. */
const consoleReplacement = `
  for (const level of ['log', 'debug', 'info', 'warn', 'error']) {
    console[level] = (data) => window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'Console', data }))
  }
  true
`

/** The hidden page with which a card's issuer gets to know the device, before a payment or a new card. */
export function DDCWebview({ Bin, onSessionIdReady, onFailure }: DDCWebviewProps) {
  const [isSecondTry, setIsSecondTry] = useState(false)
  const page = `${useId()}${isSecondTry ? 'second' : 'first'}`
  const { currentData: token } = useFetchJWTQuery(page)
  // One handler gets one answer, however often this is drawn.
  const onMessage = useMemo(() => createOnMessage(onSessionIdReady), [onSessionIdReady])
  if (!onSessionIdReady || !token) return null
  return (
    <WebPage
      key={page}
      testID="ddc-webview"
      title=""
      uri={`${config.THREEDS_BASE_URL}cardinal/mobile?pan=${Bin}&jwt=${token}`}
      onMessage={onMessage}
      onFailure={() => (isSecondTry ? onFailure?.() : setIsSecondTry(true))}
      injectedJavaScript={consoleReplacement}
      style={{
        position: 'absolute',
        width: 1,
        height: 1,
        opacity: 0,
        overflow: 'hidden',
        pointerEvents: 'none',
      }}
    />
  )
}

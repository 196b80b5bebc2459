import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { colours, View } from '@/components/design-system'
import { LoadingMark } from '@/components/loading-mark/loading-mark'
import { WebPage } from '@/platform/web-page'

import { use3ds, type ThreeDSPayload } from './use-3ds'

const name = '3-D Secure'

const fitToWidth = `
  const viewport = document.createElement('meta')
  viewport.name = 'viewport'
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0'
  document.head.appendChild(viewport)
  true
`

const busy = (
  <View flex center bgColor={colours.neutral.white.value}>
    <LoadingMark />
  </View>
)

/** The card issuer's question whether it is really the card's holder who pays. It closes with the outcome. */
export function ThreeDSWebView({ payload }: { payload: ThreeDSPayload }) {
  const { webviewSrc, height, isPolling, handleNavigationStateChange } = use3ds(payload)
  return (
    <BottomSheet
      id="three-ds-webview-sheet"
      name={name}
      header={{ style: { marginBottom: 0 } }}
      height={height}
      keyboardHandlerEnabled={false}
      backdropTestID="paypal-webview-backdrop"
    >
      <View flex>
        <WebPage
          testID="three-ds-webview"
          title={name}
          uri={webviewSrc}
          onAddress={handleNavigationStateChange}
          injectedJavaScript={fitToWidth}
          style={{ flex: 1, width: '100%', alignSelf: 'center' }}
          loadingView={busy}
        />
        {/* The page has nothing more to show while the payment is being finished. */}
        {isPolling ? (
          <View absolute top={0} bottom={0} left={0} right={0}>
            {busy}
          </View>
        ) : null}
      </View>
    </BottomSheet>
  )
}

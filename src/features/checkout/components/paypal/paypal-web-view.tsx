import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { colours, View } from '@/components/design-system'
import { LoadingMark } from '@/components/loading-mark/loading-mark'
import { ApprovalPage } from '@/platform/approval-page'

import { usePayPalWebView, type PayPalPayload } from './use-paypal-web-view'

/** PayPal's own pages, on which the shopper approves a payment. */
export function PayPalWebView({ payload }: { payload: PayPalPayload }) {
  const { t, uri, height, handleNavigationStateChange } = usePayPalWebView(payload)
  const title = t(
    payload.subscriptionId ? 'PayPalWebView.changePaymentSheetTitle' : 'PayPalWebView.sheetTitle',
  )
  return (
    <BottomSheet
      id="paypal-webview-sheet"
      header={{ title, style: { marginBottom: 0 } }}
      height={height}
      keyboardHandlerEnabled={false}
      backdropTestID="paypal-webview-backdrop"
    >
      <ApprovalPage
        testID="paypal-webview"
        title={title}
        uri={uri}
        onAddress={handleNavigationStateChange}
        words={{ explanation: t('PayPalWebView.inItsWindow'), open: t('PayPalWebView.openWindow') }}
        style={{ flex: 1 }}
        loadingView={
          <View flex center bgColor={colours.neutral.white.value}>
            <LoadingMark />
          </View>
        }
      />
    </BottomSheet>
  )
}

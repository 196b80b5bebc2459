import { useWindowDimensions } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { View } from '@/components/design-system'
import { LoadingMark } from '@/components/loading-mark/loading-mark'
import { WebPage } from '@/platform/web-page'

import type { LegalDocPayload } from './legal-doc-pages'
import { useLegalDocPage } from './use-legal-doc-page'

/** One of the retailer's legal documents, as its web site shows it. */
export function LegalDocWebView({ payload }: { payload: LegalDocPayload }) {
  const { height } = useWindowDimensions()
  const { uri, webviewRef, handleAddress, takeOver } = useLegalDocPage(payload)
  return (
    <BottomSheet
      id="legal-doc-webview-sheet"
      header={{ title: payload.docType, style: { marginBottom: 0 } }}
      height={height - 100}
      keyboardHandlerEnabled={false}
      backdropTestID="legal-doc-sheet-backdrop"
    >
      <WebPage
        ref={webviewRef}
        testID="legal-doc-webview"
        uri={uri}
        title={payload.docType}
        onAddress={handleAddress}
        takeOver={takeOver}
        style={{ flex: 1, marginHorizontal: 12 }}
        loadingView={
          <View flex center>
            <LoadingMark />
          </View>
        }
      />
    </BottomSheet>
  )
}

import { Dimensions } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { View } from '@/components/design-system'
import { LoadingMark } from '@/components/loading-mark/loading-mark'
import { useTranslation } from '@/i18n/use-translation'
import { WebPage } from '@/platform/web-page'

import { LIVE_CHAT_URL } from './live-chat-url'

// Measured once: a keyboard that comes up later must not squeeze the sheet.
const height = Dimensions.get('window').height - 100

/** A conversation with customer care, on a page of the web site that is forgotten afterwards. */
export function LiveChatWebview() {
  const { t } = useTranslation()
  const title = t('Support.LiveChat.LiveChatWebview.title')
  return (
    <BottomSheet
      id="live-chat-webview-sheet"
      header={{ title, style: { marginBottom: 0 } }}
      height={height}
      keyboardHandlerEnabled={false}
      backdropTestID="live-chat-webview-backdrop"
    >
      <WebPage
        incognito
        uri={LIVE_CHAT_URL}
        title={title}
        testID="live-chat-webview"
        style={{ flex: 1 }}
        loadingView={
          <View flex center>
            <LoadingMark />
          </View>
        }
      />
    </BottomSheet>
  )
}

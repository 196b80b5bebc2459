import { useImperativeHandle, useRef, useState } from 'react'
import { Linking, StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'

import { colours, LoadFailure } from 'pellory'

import type { WebPageProps } from './types'

/** All that a page itself is made of. Other kinds belong to other apps: the bank's, the phone, the mail. */
const ofPages = /^(https?|about|data|blob):/i

/** Whether an app for it is there, phones tell only of apps that were named when this one was built. */
const openElsewhere = (url: string) => {
  // A page may open a window before it has an address for it. The system takes none that is empty.
  if (url) void Linking.openURL(url).catch(() => undefined)
}

/** A page of the web within the app. */
export function WebPage({
  ref,
  uri,
  title,
  onAddress,
  takeOver,
  onMessage,
  onFailure,
  injectedJavaScript,
  incognito = false,
  loadingView,
  style,
  testID,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null)
  const hasLoaded = useRef(false)
  const [turn, setTurn] = useState(0)
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), [])

  const beginAnew = () => {
    hasLoaded.current = false
    setTurn((before) => before + 1)
  }

  /** Android asks for the page alone, iOS for the frames in it too. */
  const mayLoad = ({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }) => {
    if (hasLoaded.current && isTopFrame && takeOver?.(url)) return false
    if (ofPages.test(url)) return true
    openElsewhere(url)
    return false
  }

  return (
    <View style={style}>
      <WebView<object>
        key={turn}
        ref={view}
        testID={testID}
        accessibilityLabel={title}
        onError={onFailure}
        onHttpError={onFailure}
        source={{ uri }}
        startInLoadingState
        renderLoading={() => <View style={styles.cover}>{loadingView}</View>}
        renderError={() => (
          <View style={styles.cover}>
            <LoadFailure onRetry={beginAnew} />
          </View>
        )}
        bounces={false}
        incognito={incognito}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={mayLoad}
        // Else Android loads what a link opens in a new window where nobody sees it, and iOS in place of the page.
        onOpenWindow={({ nativeEvent }) => openElsewhere(nativeEvent.targetUrl)}
        onLoad={() => {
          hasLoaded.current = true
        }}
        onLoadProgress={({ nativeEvent }) => onAddress?.(nativeEvent.url)}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        // Phones end a page that they need the memory of, as while its person looks into the bank's app.
        onContentProcessDidTerminate={beginAnew}
        onRenderProcessGone={beginAnew}
        // An iPhone runs a script only in a page that may post messages.
        {...((onMessage ?? injectedJavaScript) && {
          onMessage: ({ nativeEvent }) => onMessage?.(nativeEvent.data),
        })}
        {...(injectedJavaScript && { injectedJavaScript })}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: colours.neutral.white.value },
})

import { useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { WebView } from 'react-native-webview'

import type { WebPageProps } from './types'

/** A page of the web within the app. */
export function WebPage({
  ref,
  uri,
  title,
  onAddress,
  onMessage,
  onFailure,
  injectedJavaScript,
  incognito = false,
  loadingView,
  style,
  testID,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null)
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), [])
  return (
    <View style={style}>
      <WebView<object>
        ref={view}
        testID={testID}
        accessibilityLabel={title}
        onError={onFailure}
        onHttpError={onFailure}
        source={{ uri }}
        startInLoadingState
        renderLoading={() => loadingView ?? <View />}
        bounces={false}
        incognito={incognito}
        onLoadProgress={({ nativeEvent }) => onAddress?.(nativeEvent.url)}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        {...(onMessage && { onMessage: ({ nativeEvent }) => onMessage(nativeEvent.data) })}
        {...(injectedJavaScript && { injectedJavaScript })}
      />
    </View>
  )
}

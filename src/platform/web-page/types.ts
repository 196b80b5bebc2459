import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type WebPageHandle = { goBack: () => void }

export type WebPageProps = {
  ref?: Ref<WebPageHandle>
  uri: string
  /** What a screen reader calls the page. */
  title: string
  /** Told of each address that the page moves to, often more than once. A browser hides those of other sites. */
  onAddress?: (address: string) => void
  /** A phone offers each address that the page leads to, and doesn't load those that are taken. A browser can't. */
  takeOver?: (address: string) => boolean
  /** Told of each text that the page posts to the app. A browser passes on only those of the first page's site. */
  onMessage?: (message: string) => void
  /** Told that the page couldn't be loaded. A browser doesn't tell. */
  onFailure?: () => void
  /** A script for a phone's web view to run in the page. A browser lets nobody into another site's page. */
  injectedJavaScript?: string
  /** Forgets cookies and storage when it is closed, and starts without any. */
  incognito?: boolean
  /** Covers the area until the first page has loaded. */
  loadingView?: ReactElement
  style?: StyleProp<ViewStyle>
  testID?: string
}

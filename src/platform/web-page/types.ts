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
  /** Covers the area until the first page has loaded. */
  loadingView: ReactElement
  style?: StyleProp<ViewStyle>
  testID?: string
}

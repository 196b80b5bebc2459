import type { WebPageProps } from '../web-page/types'

export type ApprovalPageProps = Pick<
  WebPageProps,
  'uri' | 'title' | 'onAddress' | 'loadingView' | 'style' | 'testID'
> & {
  /** For a browser, which opens the page in a window of its own. */
  words: { explanation: string; open: string }
}

import { useIsFocused } from '@react-navigation/native'
import { Suspense, useDeferredValue, useEffect, useState, type ReactElement } from 'react'
import { Platform } from 'react-native'

import { Boundary } from '@/components/boundary/boundary'
import { latePart } from '@/components/design-system'
import { endFirstDraw } from '@/platform/first-draw'

import { Loading } from './late-screen'
import { loadAhead } from './load-ahead'
import { Page } from './page/page'
import { firstScreenOf } from './way-to'

export const LoadingFailed = latePart(
  async () => (await import('@/components/error-message/loading-failed')).LoadingFailed,
)

let hasStarted = false

/**
 * Draws a screen when it is first looked at: in a browser it may lie below another from the start. The app's first
 * screen is there at once, a later one a frame after the press that opened it was answered.
 */
function OnceSeen({ name, children }: { name: string; children: ReactElement }) {
  const isFocused = useIsFocused()
  const [isSeen, setIsSeen] = useState(isFocused || Platform.OS !== 'web')
  if (isFocused && !isSeen) setIsSeen(true)
  useEffect(() => {
    hasStarted = true
    endFirstDraw()
  }, [])
  const isDrawn = useDeferredValue(isSeen, isSeen && (!hasStarted || Platform.OS !== 'web'))
  useEffect(() => {
    if (isDrawn) void loadAhead(name)
  }, [isDrawn, name])
  return isDrawn ? children : null
}

type FrameProps = { route: { name: string }; children: ReactElement }

/** A screen's code loads when it is first opened, and one that can't be drawn leaves header and tabs as they are. */
export const sheetFrame = ({ route, children }: FrameProps) => (
  <OnceSeen name={route.name}>
    <Boundary instead={(retry) => <LoadingFailed onRetry={retry} />}>
      <Suspense fallback={<Loading />}>{children}</Suspense>
    </Boundary>
  </OnceSeen>
)

/** The frame around each screen, and around each navigator within another. */
export const screenFrame = (props: FrameProps) =>
  firstScreenOf(props.route.name) ? (
    sheetFrame(props)
  ) : (
    <Page name={props.route.name}>{sheetFrame(props)}</Page>
  )

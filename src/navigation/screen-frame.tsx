import { useIsFocused } from '@react-navigation/native'
import { type ReactElement, Suspense, useDeferredValue, useEffect, useState } from 'react'
import { ActivityIndicator, Platform } from 'react-native'
import { colours, View } from '@/components/design-system'
import { loadAhead } from './load-ahead'

function Loading() {
  return (
    <View flex center bgColor={colours.neutral.white.value}>
      <ActivityIndicator color={colours.brand.base.value} accessibilityLabel="Loading" />
    </View>
  )
}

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
  }, [])
  const isDrawn = useDeferredValue(isSeen, isSeen && (!hasStarted || Platform.OS !== 'web'))
  useEffect(() => {
    if (isDrawn) void loadAhead(name)
  }, [isDrawn, name])
  return isDrawn ? children : null
}

/** The frame around each screen: its code loads when it is first opened. */
export const screenFrame = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
  <OnceSeen name={route.name}>
    <Suspense fallback={<Loading />}>{children}</Suspense>
  </OnceSeen>
)

import { useIsFocused } from '@react-navigation/native'
import { type ReactElement, Suspense, useState } from 'react'
import { ActivityIndicator, Platform } from 'react-native'
import { colours, View } from '@/components/design-system'

function Loading() {
  return (
    <View flex center bgColor={colours.neutral.white.value}>
      <ActivityIndicator color={colours.brand.base.value} accessibilityLabel="Loading" />
    </View>
  )
}

/** Draws a screen when it is first looked at: in a browser it may lie below another from the start. */
function OnceSeen({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused()
  const [isSeen, setIsSeen] = useState(isFocused || Platform.OS !== 'web')
  if (isFocused && !isSeen) setIsSeen(true)
  return isSeen ? children : null
}

/** The frame around each screen: its code loads when it is first opened. */
export const screenFrame = ({ children }: { children: ReactElement }) => (
  <OnceSeen>
    <Suspense fallback={<Loading />}>{children}</Suspense>
  </OnceSeen>
)

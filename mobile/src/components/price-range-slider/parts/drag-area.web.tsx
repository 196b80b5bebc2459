import { useRef } from 'react'
import { View, type GestureResponderEvent, type ViewStyle } from 'react-native'

import type { DragAreaProps } from './drag-area-props'

/** The browser scrolls by up and down, and leaves the rest to the page. */
const style = { touchAction: 'pan-y' } as ViewStyle

/** A mouse goes on to the slider itself: it points, and never scrolls by dragging. */
const isFinger = ({ nativeEvent }: GestureResponderEvent) =>
  'type' in nativeEvent && nativeEvent.type === 'touchstart'

/** Tells of a finger that moves sideways. */
export function DragArea({ children, onTake, onMove }: DragAreaProps) {
  const start = useRef({ x: 0, y: 0, isTaken: false })
  return (
    <View
      style={style}
      onStartShouldSetResponderCapture={isFinger}
      onResponderGrant={({ nativeEvent: { locationX, pageX, pageY } }) => {
        start.current = { x: pageX, y: pageY, isTaken: false }
        onTake(locationX)
      }}
      onResponderMove={({ nativeEvent: { pageX, pageY } }) => {
        const { x, y } = start.current
        start.current.isTaken ||= Math.abs(pageX - x) > Math.abs(pageY - y)
        if (start.current.isTaken) onMove(pageX - x)
      }}
    >
      {children}
    </View>
  )
}

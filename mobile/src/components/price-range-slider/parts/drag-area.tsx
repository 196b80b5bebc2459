import { View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'

import type { DragAreaProps } from './drag-area-props'

/**
 * Tells of a finger that moves sideways. One that moves up or down is left to the list around, which in turn holds
 * still during a drag. What lies within feels no touch.
 */
export function DragArea({ children, onTake, onMove }: DragAreaProps) {
  const gesture = usePanGesture({
    activeOffsetX: [-5, 5],
    failOffsetY: [-5, 5],
    disableReanimated: true,
    testID: 'price-range',
    onActivate: ({ x, translationX }) => onTake(x - translationX),
    onUpdate: ({ translationX }) => onMove(translationX),
  })
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} onStartShouldSetResponderCapture={() => true}>
        {children}
      </View>
    </GestureDetector>
  )
}

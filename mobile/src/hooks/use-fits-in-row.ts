import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** Tells whether all of a sideways scroll view is seen at once, so that there is nowhere to go in it. */
export function useFitsInRow() {
  const [rowWidth, setRowWidth] = useState(0)
  const [contentWidth, setContentWidth] = useState(0)
  return {
    fits: rowWidth > 0 && contentWidth > 0 && contentWidth <= rowWidth + 1,
    whenMeasured: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRowWidth(nativeEvent.layout.width),
      onContentSizeChange: (width: number) => setContentWidth(width),
    },
  }
}

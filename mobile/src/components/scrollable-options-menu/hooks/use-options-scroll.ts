import { useRef, useState } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { useFitsInRow } from '../../../hooks/use-fits-in-row'

const step = 150

/** Where the menu stands, and the moves of its chevrons. */
export function useOptionsScroll() {
  const list = useRef<FlatList<string>>(null)
  const [{ offset, atEnd }, setPlace] = useState({ offset: 0, atEnd: false })
  const { fits, whenMeasured } = useFitsInRow()
  return {
    list,
    atStart: offset <= 0,
    atEnd: atEnd || fits,
    whenMeasured,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
      const left = contentSize.width - (contentOffset.x + layoutMeasurement.width)
      setPlace({ offset: contentOffset.x, atEnd: left < 1 })
    },
    scrollBy: (direction: 'left' | 'right') =>
      list.current?.scrollToOffset({
        offset: offset + (direction === 'left' ? -step : step),
        animated: true,
      }),
    showItem: (index: number) => list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true }),
  }
}

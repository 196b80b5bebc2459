import { useRef } from 'react'
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native'

/**
 * Scrolls a form on when a field opens a list below itself. `scrolling` is for the scroll view or the `FormScreen`,
 * `onOptionsShow` for the field.
 */
export const useOptionsInView = () => {
  const ref = useRef<ScrollViewInstance>(null)
  const offset = useRef(0)
  return {
    scrolling: {
      ref,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y
      },
    },
    onOptionsShow: ({ nativeEvent }: LayoutChangeEvent) =>
      ref.current?.scrollTo({ x: 0, y: offset.current + nativeEvent.layout.height, animated: true }),
  }
}

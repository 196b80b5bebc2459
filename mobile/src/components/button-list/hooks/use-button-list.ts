import { useWindowDimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'

import { useCarouselProgressBar } from '../../../hooks/use-carousel-progress-bar'
import { spacing } from '../../../tokens/spacing'

/** Follows the row of buttons: `currentIndex` goes from the first to the last as the row is scrolled to its end. */
export function useButtonList({ buttonList }: { buttonList: readonly unknown[] }) {
  const itemWidth = (useWindowDimensions().width - 2 * spacing.lg) / Math.max(buttonList.length, 1)
  const { currentIndex, onProgressChange } = useCarouselProgressBar(itemWidth)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const way = contentSize.width - layoutMeasurement.width
    const part = way > 0 ? Math.min(Math.max(contentOffset.x / way, 0), 1) : 0
    onProgressChange(part * (buttonList.length - 1) * itemWidth)
  }
  return { currentIndex, onScroll }
}

import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { snapInset, snapStyles } from '../../utilities/snap-styles'
import { ProgressBar } from '../progress-bar/progress-bar'
import { View } from '../view/view'
import { useProgressCarousel } from './hooks/use-progress-carousel'
import { ShowAllTile } from './parts/show-all-tile'

export type ProgressCarouselProps<Item> = {
  items: readonly Item[]
  renderItem?: (info: { item: Item; index: number }) => ReactNode
  testID?: string
  /** The space before, between and after the items. */
  gap?: number
  /** How much more of the following item shows at the right edge. */
  peepSize?: number
  /** The width of an item, whatever the window's. */
  fixedWidth?: number | undefined
  /** Only so many items are shown; 0 stands for all. */
  limit?: number | undefined
  isShowAllButton?: boolean
  onShowAllPress?: () => void
  hideProgressBar?: boolean
  translationStrings: { showAllButtonLabel: string }
}

/** Cards to swipe through, with a bar that shows how far. */
export function ProgressCarousel<Item>(props: ProgressCarouselProps<Item>) {
  const { renderItem, testID = 'progress-carousel', translationStrings, onShowAllPress } = props
  const carousel = useProgressCarousel(props)
  const { gap, itemWidth, shownItems, hasShowAll } = carousel
  return (
    <View column="shop">
      <ScrollView
        ref={carousel.scroller}
        horizontal
        testID={testID}
        showsHorizontalScrollIndicator={false}
        snapToInterval={itemWidth + gap}
        disableIntervalMomentum
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={carousel.onScroll}
        {...carousel.whenMeasured}
        style={[snapStyles.row, snapInset(gap)]}
        contentContainerStyle={{ gap, paddingHorizontal: gap }}
      >
        {shownItems.map((item, index) => (
          <View
            // An item is known by its place: the carousel starts anew with another list.
            key={index}
            width={itemWidth}
            testID="progress-carousel-wrapper"
            style={snapStyles.start}
          >
            {index < carousel.drawnCount ? renderItem?.({ item, index }) : null}
          </View>
        ))}
        {hasShowAll ? (
          <ShowAllTile label={translationStrings.showAllButtonLabel} onPress={onShowAllPress} />
        ) : null}
      </ScrollView>
      <View marginTop="xxl" minHeight={4} paddingHorizontal="md">
        {carousel.showsProgressBar ? (
          <ProgressBar
            mode="steps"
            accessibilityLabel="Place in the row"
            currentStep={carousel.currentIndex + 1}
            steps={shownItems.length + (hasShowAll ? 1 : 0)}
          />
        ) : null}
      </View>
    </View>
  )
}

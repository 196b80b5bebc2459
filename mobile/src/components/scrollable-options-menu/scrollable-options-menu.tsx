import { FlatList } from 'react-native'

import { Text } from '../text/text'
import { View } from '../view/view'
import { useOptionsScroll } from './hooks/use-options-scroll'
import { Chevron } from './parts/chevron'
import { EdgeGradients } from './parts/edge-gradients'

export type ScrollableOptionsMenuProps = {
  /** Each text is the label and the identity of its item. */
  items: string[]
  selectedItem?: string | undefined
  onItemPress: (item: string) => void
  /** A six-digit colour; the menu's edges fade into it. */
  gradientColour?: string | undefined
}

/** A horizontal menu of words. */
export function ScrollableOptionsMenu({
  items,
  selectedItem,
  onItemPress,
  gradientColour,
}: ScrollableOptionsMenuProps) {
  const { list, atStart, atEnd, whenMeasured, onScroll, scrollBy, showItem } = useOptionsScroll()
  return (
    <View row flex centerV>
      {atStart ? (
        <View />
      ) : (
        <Chevron direction="left" background={gradientColour} onPress={() => scrollBy('left')} />
      )}
      {atEnd ? null : (
        <Chevron direction="right" background={gradientColour} onPress={() => scrollBy('right')} />
      )}
      {gradientColour ? <EdgeGradients colour={gradientColour} left={!atStart} right={!atEnd} /> : null}
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="menubar"
        data={items}
        keyExtractor={(item) => item}
        scrollEventThrottle={100}
        onScroll={onScroll}
        {...whenMeasured}
        // An item that isn't laid out yet can't be scrolled to; it will be at the next press.
        onScrollToIndexFailed={() => undefined}
        renderItem={({ item, index }) => {
          const selected = item === selectedItem
          return (
            <Text
              accessibilityRole="menuitem"
              underline={selected}
              bold={selected}
              testID={selected ? 'selected' : 'unselected'}
              onPress={() => {
                onItemPress(item)
                showItem(index)
              }}
              style={[{ paddingVertical: 8 }, itemPadding(index, items.length)]}
            >
              {item}
            </Text>
          )
        }}
      />
    </View>
  )
}

function itemPadding(index: number, count: number) {
  if (index === 0) return { paddingRight: 12 }
  return index === count - 1 ? { paddingLeft: 12 } : { paddingHorizontal: 12 }
}

import { useEffect, useRef } from 'react'
import { FlatList } from 'react-native'

import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'
import { ComboboxItem } from '../combobox-item'
import type { ComboboxOption } from '../types'

/** The height of one option's row. */
export const ESTIMATED_ITEM_SIZE = 40
const tallest = 5 * ESTIMATED_ITEM_SIZE

type OptionListProps = {
  id: string
  options: ComboboxOption[]
  /** The place of the option that the field names, or -1. The list opens there. */
  chosen: number
  focused: boolean
  highlighted: number
  onPick: (option: ComboboxOption) => void
}

export const optionId = (id: string, index: number) => `${id}-${index}`

export function OptionList({ id, options, chosen, focused, highlighted, onPick }: OptionListProps) {
  const list = useRef<FlatList<ComboboxOption>>(null)
  const start = Math.max(0, chosen)
  const isEmpty = options.length === 0
  // Whoever types another name sees its first matches. The list outlives the last of them by a moment.
  useEffect(() => {
    if (!isEmpty) list.current?.scrollToIndex({ index: start, animated: false })
  }, [start, isEmpty])
  useEffect(() => {
    if (highlighted >= 0)
      list.current?.scrollToIndex({ index: highlighted, viewPosition: 0.5, animated: false })
  }, [highlighted])

  return (
    <View
      testID="combobox-options"
      // A press on the list must not take the focus from the field: that would close the list first.
      {...{ onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }}
      style={{
        height: Math.min(options.length * ESTIMATED_ITEM_SIZE, tallest),
        marginTop: -10,
        overflow: 'hidden',
        backgroundColor: colours.neutral.white.value,
        borderColor: focused ? colours.action.base.value : colours.neutral.silver.value,
        borderWidth: focused ? 1.5 : 1,
        borderTopWidth: 1,
        borderTopColor: colours.neutral.smoke.value,
        borderBottomLeftRadius: 4,
        borderBottomRightRadius: 4,
      }}
    >
      <FlatList
        ref={list}
        nativeID={id}
        role={'listbox' as 'list'}
        // The keyboard reaches the rows from the field. A browser would stop at any list that scrolls.
        tabIndex={-1}
        data={options}
        // Each key draws the rows anew: few are kept beyond those in sight, but enough to scroll without a blank.
        initialNumToRender={6}
        windowSize={7}
        keyExtractor={({ value }, index) => (value ? `${value}-${index}` : String(index))}
        getItemLayout={(_, index) => ({
          length: ESTIMATED_ITEM_SIZE,
          offset: index * ESTIMATED_ITEM_SIZE,
          index,
        })}
        nestedScrollEnabled
        keyboardShouldPersistTaps="always"
        renderItem={({ item, index }) => (
          <ComboboxItem
            label={item.label}
            iconName={item.iconName}
            highlighted={index === highlighted}
            nativeID={optionId(id, index)}
            onPress={() => onPick(item)}
          />
        )}
      />
    </View>
  )
}

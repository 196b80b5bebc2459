import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef } from 'react'

import type { LongListProps } from './types'

/** A list of any length that draws only what is on screen. */
export function LongList<Item>(props: LongListProps<Item>) {
  const { testID, items, keyOf, columns, subject, opening, renderItem, header, footer, empty, onEndReached } =
    props
  const list = useRef<FlashListRef<Item>>(null)
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [subject, opening])
  return (
    <FlashList
      ref={list}
      testID={testID}
      data={items}
      keyExtractor={keyOf}
      numColumns={columns}
      maintainVisibleContentPosition={{ disabled: true }}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.1}
      renderItem={({ item, index }) => renderItem(item, index)}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
    />
  )
}

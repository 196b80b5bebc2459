import type { FlashListRef } from '@shopify/flash-list'
import type { RefObject } from 'react'

type OnContentSizeChange = (width: number, height: number) => void

/** On phones a list that was covered is where it was. */
export const useKeepPlace = <Item>(
  _list: RefObject<FlashListRef<Item> | null>,
  _search: string,
): OnContentSizeChange | undefined => undefined

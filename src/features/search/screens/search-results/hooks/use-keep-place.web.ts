import { useIsFocused } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { type RefObject, useLayoutEffect, useRef } from 'react'

/**
 * Brings the shopper back to where the list was left: a browser hides a covered screen and forgets how far it was
 * scrolled. The list first has to grow to its old length. The place counts as long as it shows the same `search`.
 */
export const useKeepPlace = <Item>(list: RefObject<FlashListRef<Item> | null>, search: string) => {
  const isFocused = useIsFocused()
  const left = useRef<{ search: string; offset: number; isLost?: boolean }>(undefined)

  useLayoutEffect(() => {
    const shown = list.current
    if (!isFocused || !shown) return undefined
    if (left.current?.search !== search) left.current = undefined
    return () => {
      left.current = { search, offset: shown.getAbsoluteLastScrollOffset() }
    }
  }, [isFocused, list, search])

  return (_width: number, height: number) => {
    const place = left.current
    if (!place) return
    if (height < place.offset) place.isLost = true
    else if (place.isLost && isFocused) {
      list.current?.scrollToOffset({ offset: place.offset, animated: false })
      left.current = undefined
    }
  }
}

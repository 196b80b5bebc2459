import { useIsFocused } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { type RefObject, useLayoutEffect, useRef } from 'react'

/** A list that was hidden takes a few frames until it is as long as before. */
const mostFrames = 30

/**
 * Brings the shopper back to where the list was left: a browser forgets how far a hidden list was scrolled.
 * The place counts as long as the list shows the same `search`.
 */
export const useKeepPlace = <Item>(list: RefObject<FlashListRef<Item> | null>, search: string) => {
  const isFocused = useIsFocused()
  const left = useRef({ search, offset: 0 })

  useLayoutEffect(() => {
    if (!isFocused) return undefined
    const { offset } = left.current
    let frames = left.current.search === search ? 0 : mostFrames
    let frame = 0
    const goBack = () => {
      const isThere = Math.abs((list.current?.getAbsoluteLastScrollOffset() ?? offset) - offset) < 2
      if (isThere || frames++ >= mostFrames) return
      list.current?.scrollToOffset({ offset, animated: false })
      frame = requestAnimationFrame(goBack)
    }
    goBack()
    return () => {
      cancelAnimationFrame(frame)
      left.current = { search, offset: list.current?.getAbsoluteLastScrollOffset() ?? 0 }
    }
  }, [isFocused, list, search])
}

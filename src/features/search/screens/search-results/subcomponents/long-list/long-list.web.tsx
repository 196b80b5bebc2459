import { useLayoutEffect, useRef, type CSSProperties } from 'react'

import { ListEnd } from './list-end'
import { Stretch } from './stretch'
import type { LongListProps } from './types'

const rowsTogether = 2
const drawnAtOnce = 1

const scrollerStyle: CSSProperties = {
  flex: 1,
  minHeight: 0,
  overflowX: 'hidden',
  overflowY: 'auto',
}

/**
 * A list of any length that the browser lays out and scrolls by itself. A few rows together form a stretch, which
 * is drawn only while it is near the screen.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const { testID, items, keyOf, columns, subject, opening, renderItem, header, footer, empty, onEndReached } =
    props
  const scroller = useRef<HTMLDivElement>(null)
  const isScrolled = useRef(false)
  useLayoutEffect(() => {
    // Scrolling makes the browser lay the page out at once, which holds up new results.
    if (isScrolled.current) scroller.current?.scrollTo({ top: 0, behavior: 'instant' })
    isScrolled.current = false
  }, [subject, opening])

  const size = rowsTogether * columns
  const starts = Array.from({ length: Math.ceil(items.length / size) }, (_, index) => index * size)
  return (
    <div
      ref={scroller}
      data-testid={testID}
      style={scrollerStyle}
      onScroll={() => {
        isScrolled.current = true
      }}
    >
      {header}
      {items.length ? null : empty}
      {starts.map((start, index) => (
        <Stretch
          key={`${subject} ${start}`}
          items={items.slice(start, start + size)}
          isDrawnAtOnce={index < drawnAtOnce}
          {...{ scroller, start, columns, keyOf, renderItem }}
        />
      ))}
      {items.length ? <ListEnd key={items.length} scroller={scroller} onReached={onEndReached} /> : null}
      {footer}
    </div>
  )
}

import {
  Fragment,
  memo,
  startTransition,
  useDeferredValue,
  useRef,
  useState,
  type ReactElement,
  type RefObject,
} from 'react'
import { shallowEqual } from 'react-redux'

import { columnWidths } from '@/components/design-system'

import type { LongListProps } from './types'
import { useNearness } from './use-nearness'

type StretchProps<Item> = Pick<LongListProps<Item>, 'keyOf' | 'columns' | 'renderItem'> & {
  scroller: RefObject<Element | null>
  items: Item[]
  /** The place of the first item in the whole list. */
  start: number
  isDrawnAtOnce: boolean
}

const usualRowHeight = 270

function DrawnStretch<Item>(props: StretchProps<Item>) {
  const { scroller, items, start, columns, isDrawnAtOnce, keyOf, renderItem } = props
  const element = useRef<HTMLDivElement>(null)
  const usualHeight = Math.ceil(items.length / columns) * usualRowHeight
  const [farHeight, setFarHeight] = useState(isDrawnAtOnce ? undefined : usualHeight)
  // The first row is what a new search is waited for; the next one follows right after it.
  const drawnItems = useDeferredValue(items, isDrawnAtOnce ? items.slice(0, columns) : items)
  useNearness(
    element,
    scroller,
    '150%',
    ({ isIntersecting, boundingClientRect: { top, bottom, height } }) => {
      const draw = () => setFarHeight(isIntersecting ? undefined : height)
      // Drawing rows that aren't seen yet never holds up a frame of the scrolling.
      if (top < window.innerHeight && bottom > 0) draw()
      else startTransition(draw)
    },
  )
  return (
    <div
      ref={element}
      style={{
        display: columns > 1 ? 'grid' : 'block',
        contain: 'layout style',
        maxWidth: columnWidths.shop,
        marginInline: 'auto',
        gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`,
        height: farHeight,
        minHeight: drawnItems.length < items.length ? usualHeight : undefined,
        alignContent: 'start',
      }}
    >
      {farHeight === undefined
        ? drawnItems.map((item, place) => (
            <Fragment key={keyOf(item)}>{renderItem(item, start + place)}</Fragment>
          ))
        : null}
    </div>
  )
}

/** Some rows of a long list. Far from the screen only their height is kept. A further page doesn't touch them. */
export const Stretch = memo(
  DrawnStretch,
  ({ items, ...props }, { items: nextItems, ...nextProps }) =>
    shallowEqual(items, nextItems) && shallowEqual(props, nextProps),
) as <Item>(props: StretchProps<Item>) => ReactElement

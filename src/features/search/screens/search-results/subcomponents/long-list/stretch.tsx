import { type ReactNode, type RefObject, startTransition, useRef, useState } from 'react'
import { useNearness } from './use-nearness'

type StretchProps = {
  scroller: RefObject<Element | null>
  columns: number
  rows: number
  isDrawnAtOnce: boolean
  children: () => ReactNode
}

const usualRowHeight = 270

/** Some rows of a long list. Far from the screen only their height is kept. */
export function Stretch({ scroller, columns, rows, isDrawnAtOnce, children }: StretchProps) {
  const element = useRef<HTMLDivElement>(null)
  const [farHeight, setFarHeight] = useState(isDrawnAtOnce ? undefined : rows * usualRowHeight)
  // Drawing rows that aren't seen yet never holds up a frame of the scrolling.
  useNearness(element, scroller, '150%', (isNear, height) =>
    startTransition(() => setFarHeight(isNear ? undefined : height)),
  )
  return (
    <div
      ref={element}
      style={{
        display: 'grid',
        flexShrink: 0,
        gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`,
        height: farHeight,
      }}
    >
      {farHeight === undefined ? children() : null}
    </div>
  )
}

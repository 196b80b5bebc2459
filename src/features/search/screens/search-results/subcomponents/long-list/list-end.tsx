import { useRef, type RefObject } from 'react'

import { useNearness } from './use-nearness'

type ListEndProps = { scroller: RefObject<Element | null>; onReached: () => void }

/** Tells a screen ahead that the end is near, so that the next page is there in time. */
export function ListEnd({ scroller, onReached }: ListEndProps) {
  const element = useRef<HTMLDivElement>(null)
  useNearness(element, scroller, '100%', ({ isIntersecting }) => {
    if (isIntersecting) onReached()
  })
  return <div ref={element} style={{ height: 1, marginBottom: -1 }} />
}

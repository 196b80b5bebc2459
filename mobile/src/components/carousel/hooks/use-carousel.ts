import { useEffect, useRef, useState } from 'react'
import { Animated, Platform } from 'react-native'

import { useReducedMotion } from '../../../hooks/use-reduced-motion'
import { useScroller } from '../../../hooks/use-scroller'
import type { CarouselProps } from '../types'

/** A row that hasn't moved for this long is at rest. */
const restTime = 100

export function useCarousel<Item>(props: CarouselProps<Item>, offset: Animated.Value) {
  const { data, width, enabled = true, scrollAnimationDuration = 500, defaultIndex = 0 } = props
  const { autoPlay = false, autoPlayInterval = 4000, onProgressChange, onSnapToItem } = props
  const count = data.length
  const loops = Boolean(props.loop) && count > 1
  const lead = loops ? 1 : 0
  const first = Math.max(0, Math.min(defaultIndex, count - 1))

  const [centre, setCentre] = useState(first)
  const { ref, moveTo, isHeld } = useScroller({ interval: width, enabled, duration: scrollAnimationDuration })
  const reducedMotion = useReducedMotion()
  // The place in the row where it rests, and when it was last moved.
  const rest = useRef({ place: first + lead, movedAt: 0 })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const pageAt = (place: number) => (((place - lead) % count) + count) % count

  const settle = (x: number) => {
    const place = Math.round(x / width)
    if (Math.abs(place * width - x) > 2) return
    const index = loops ? pageAt(place) : place
    const before = pageAt(rest.current.place)
    rest.current.place = index + lead
    // From the room at an end to where the page really stands; it looks the same.
    if (place !== index + lead) moveTo((index + lead) * width, false)
    if (index !== before) onSnapToItem?.(index)
  }

  const follow = (x: number) => {
    if (!count || !width) return
    rest.current.movedAt = Date.now()
    const progress = x / width - lead
    const absolute = loops ? ((progress % count) + count) % count : progress
    const nearest = Math.max(0, Math.round(absolute))
    setCentre(loops ? nearest % count : Math.min(nearest, count - 1))
    onProgressChange?.(x - lead * width, absolute)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => settle(x), restTime)
  }

  // Pages and tracks move on the animation thread; this thread only hears of it.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: Platform.OS !== 'web',
    }),
  )
  useEffect(() => {
    const id = offset.addListener(({ value }) => follow(value))
    return () => offset.removeListener(id)
  })

  const scrollTo = ({ index, animated = true }: { index: number; animated?: boolean }) =>
    moveTo((Math.max(0, Math.min(index, count - 1)) + lead) * width, animated)
  const next = () => {
    const place = rest.current.place + 1
    if (loops || place < count) moveTo(place * width, true)
  }

  const turn = useRef(next)
  useEffect(() => {
    turn.current = next
  })
  const plays = autoPlay && !reducedMotion && count > 1
  useEffect(() => {
    if (!plays) return undefined
    const play = setInterval(() => {
      // Whoever has just swiped gets the time to look.
      if (!isHeld() && Date.now() - rest.current.movedAt > autoPlayInterval / 2) turn.current()
    }, autoPlayInterval)
    return () => clearInterval(play)
  }, [plays, autoPlayInterval, isHeld])

  return {
    scroller: ref,
    centre: Math.min(centre, Math.max(0, count - 1)),
    loops,
    startX: (first + lead) * width,
    next,
    scrollTo,
    onScroll,
    /** Shown for the first time, or in another size: back to the page it was on. */
    onLayout: () => {
      offset.setValue(rest.current.place * width)
      moveTo(rest.current.place * width, false)
    },
  }
}

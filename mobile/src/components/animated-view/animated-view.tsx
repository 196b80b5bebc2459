import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

import { useReducedMotion } from '../../hooks/use-reduced-motion'
import type { Motion, Transition } from '../../tokens/animation'
import { usePresence } from './presence'
import type { AnimatedViewProps } from './types'

export type { AnimatedViewProps } from './types'

const still: Motion = { opacity: 1, translateX: 0, translateY: 0, scale: 1 }
const useNativeDriver = Platform.OS !== 'web'

function run(progress: Animated.Value, toValue: number, transition: Transition, delay: number) {
  const shared = { toValue, delay: delay + (transition.delay ?? 0), useNativeDriver }
  return transition.type === 'spring' && toValue === 1
    ? Animated.spring(progress, { ...shared, bounciness: transition.bounciness ?? 8 })
    : Animated.timing(progress, {
        ...shared,
        duration: transition.type === 'timing' ? transition.duration : 160,
        easing: Easing.out(Easing.cubic),
      })
}

/** A view that moves from `from` to `animate` when it appears, and to `exit` when a `Presence` removes it. */
export function AnimatedView({
  from = still,
  animate = still,
  exit,
  transition = { type: 'timing', duration: 260 },
  delay = 0,
  onDidAnimate,
  style,
  ...props
}: AnimatedViewProps) {
  const presence = usePresence()
  const reducedMotion = useReducedMotion()
  // 0 is the start, 1 the place of rest, 2 the end after removal.
  const [progress] = useState(() => new Animated.Value(0))
  const leaving = !presence.isPresent
  const latest = useRef({ transition, delay, onDidAnimate, presence, hasExit: Boolean(exit) })
  useEffect(() => {
    latest.current = { transition, delay, onDidAnimate, presence, hasExit: Boolean(exit) }
  })

  useEffect(() => {
    const now = latest.current
    const finish = () => {
      latest.current.onDidAnimate?.(leaving ? 'exit' : 'enter')
      if (leaving) latest.current.presence.onExitComplete()
    }
    if (reducedMotion || (leaving && !now.hasExit)) {
      progress.setValue(leaving ? 2 : 1)
      finish()
      return undefined
    }
    const animation = run(progress, leaving ? 2 : 1, now.transition, leaving ? 0 : now.delay)
    animation.start(({ finished }) => finished && finish())
    return () => animation.stop()
  }, [leaving, reducedMotion, progress])

  const at = (key: keyof Motion) => {
    const rest = animate[key] ?? still[key] ?? 0
    const values = [from[key] ?? rest, rest, exit?.[key] ?? rest]
    return progress.interpolate({ inputRange: [0, 1, 2], outputRange: values })
  }
  const moved = (key: keyof Motion) => [from, animate, exit].some((motion) => motion?.[key] !== undefined)
  const transform = [
    ...(moved('translateX') ? [{ translateX: at('translateX') }] : []),
    ...(moved('translateY') ? [{ translateY: at('translateY') }] : []),
    ...(moved('scale') ? [{ scale: at('scale') }] : []),
  ]
  return (
    <Animated.View
      {...props}
      style={[style, { opacity: at('opacity') }, transform.length ? { transform } : null]}
    />
  )
}

import { useEffect, useState } from 'react'
import { Animated } from 'react-native'

import { useReducedMotion } from './use-reduced-motion'

/** An animated number that glides to `target` whenever it changes; the component isn't drawn per frame. */
export function useTween(target: number, duration: number, from = target) {
  const [value] = useState(() => new Animated.Value(from))
  const reducedMotion = useReducedMotion()
  useEffect(() => {
    const motion = Animated.timing(value, {
      toValue: target,
      duration: reducedMotion ? 0 : duration,
      easing: (share) => 1 - (1 - share) ** 2,
      useNativeDriver: false,
    })
    motion.start()
    return () => motion.stop()
  }, [value, target, duration, reducedMotion])
  return value
}

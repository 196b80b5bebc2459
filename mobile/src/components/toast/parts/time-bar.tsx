import { useEffect, useState } from 'react'
import { Animated } from 'react-native'

import { barStyle } from './bar-style'
import type { TimeBarProps } from './types'

/** The line along a toast that fills while its time runs out. It moves on the animation thread. */
export function TimeBar({ colour, duration }: TimeBarProps) {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: (share) => share,
      useNativeDriver: true,
    })
    motion.start()
    return () => motion.stop()
  }, [progress, duration])
  return <Animated.View style={[barStyle, { backgroundColor: colour, transform: [{ scaleX: progress }] }]} />
}

import { View } from 'react-native'

import { barStyle } from './bar-style'
import type { TimeBarProps } from './types'

/** The line along a toast that fills while its time runs out, moved by the style sheet. */
export function TimeBar({ colour, duration }: TimeBarProps) {
  // These reach the browser as they are; the style types know only what phones draw.
  const motion: object = {
    animationKeyframes: { from: { transform: 'scaleX(0)' }, to: { transform: 'scaleX(1)' } },
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
  }
  return <View style={[barStyle, { backgroundColor: colour }, duration > 0 ? motion : null]} />
}

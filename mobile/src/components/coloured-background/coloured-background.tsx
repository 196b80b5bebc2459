import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'

import { View } from '../view/view'

export type ColouredBackgroundProps = {
  /** One colour, or several that run from top to bottom. */
  bgColor?: string | readonly string[]
  children?: ReactNode
}

/** Fills its parent with a colour or a gradient. */
export function ColouredBackground({ bgColor = 'transparent', children }: ColouredBackgroundProps) {
  const [first = 'transparent', second, ...more] = typeof bgColor === 'string' ? [bgColor] : bgColor
  if (!second && typeof bgColor === 'string') {
    return (
      <View flex fullWidth bgColor={first} testID="view-wrapper">
        {children}
      </View>
    )
  }
  return (
    <LinearGradient
      colors={[first, second ?? first, ...more]}
      style={{ flex: 1, width: '100%' }}
      testID="linear-gradient-wrapper"
    >
      {children}
    </LinearGradient>
  )
}

import { useEffect, useRef, type ReactNode } from 'react'
import { View } from 'react-native'

import type { OutsidePressProps } from './types'

type Region = { touched: boolean; report: () => void }
const regions = new Set<Region>()

/** Sees every touch of the app. Mount it once, at the root. */
export const OutsidePressProvider = ({ children }: { children: ReactNode }) => (
  <View
    style={{ flex: 1 }}
    // A touch reaches the region in which it begins first, then this root.
    onTouchStart={() => {
      for (const region of regions) {
        if (!region.touched) region.report()
        region.touched = false
      }
    }}
  >
    {children}
  </View>
)

/** Reports touches that begin outside its children. */
export function OutsidePress({ children, onOutsidePress }: OutsidePressProps) {
  const region = useRef<Region>({ touched: false, report: onOutsidePress })
  useEffect(() => {
    region.current.report = onOutsidePress
  }, [onOutsidePress])
  useEffect(() => {
    const mine = region.current
    regions.add(mine)
    return () => void regions.delete(mine)
  }, [])
  return (
    <View
      onTouchStart={() => {
        region.current.touched = true
      }}
    >
      {children}
    </View>
  )
}

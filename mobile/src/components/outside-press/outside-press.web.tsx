import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import { View, type ViewInstance } from 'react-native'

import type { OutsidePressProps } from './types'

/** The page itself tells of every press; this keeps the app in one box, as on phones. */
export const OutsidePressProvider = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }}>{children}</View>
)

/** Reports presses outside its children, once they are over: nothing moves from under the finger. */
export function OutsidePress({ children, onOutsidePress }: OutsidePressProps) {
  const box = useRef<ViewInstance>(null)
  const press = useEffectEvent((event: MouseEvent) => {
    const region: unknown = box.current
    if (region instanceof Node && event.target instanceof Node && !region.contains(event.target))
      onOutsidePress()
  })
  useEffect(() => {
    const listen = (event: MouseEvent) => press(event)
    document.addEventListener('click', listen, true)
    return () => document.removeEventListener('click', listen, true)
  }, [])
  return <View ref={box}>{children}</View>
}

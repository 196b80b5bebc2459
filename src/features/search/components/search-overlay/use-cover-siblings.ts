import type { ComponentRef, RefObject } from 'react'
import type { View } from 'react-native'

/** Phones keep their screen readers inside a view that says it is modal. */
export const useCoverSiblings = (_layer: RefObject<ComponentRef<typeof View> | null>, _onLeave: () => void) =>
  undefined

import { type ComponentRef, type RefObject, useEffect } from 'react'
import type { View } from 'react-native'

/** Keeps the keyboard and screen readers away from what lies under a layer. */
export const useCoverSiblings = (layer: RefObject<ComponentRef<typeof View> | null>) =>
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null
    const covered = [...(element?.parentElement?.children ?? [])].filter(
      (sibling): sibling is HTMLElement => sibling instanceof HTMLElement && sibling !== element,
    )
    for (const sibling of covered) sibling.inert = true
    return () => {
      for (const sibling of covered) sibling.inert = false
    }
  }, [layer])

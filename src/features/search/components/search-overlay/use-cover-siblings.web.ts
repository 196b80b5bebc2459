import { useEffect, useEffectEvent, type ComponentRef, type RefObject } from 'react'
import type { View } from 'react-native'

/**
 * Keeps the keyboard and screen readers away from what lies under a layer. Escape closes it, and so does the keyboard
 * when it goes on to another part of the page than the header that the layer belongs to.
 */
export function useCoverSiblings(layer: RefObject<ComponentRef<typeof View> | null>, onLeave: () => void) {
  const leave = useEffectEvent(onLeave)
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null
    const covered = [...(element?.parentElement?.children ?? [])].filter(
      (sibling): sibling is HTMLElement => sibling instanceof HTMLElement && sibling !== element,
    )
    const field = document.activeElement
    for (const sibling of covered) sibling.inert = true
    const pressKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return
      if (field instanceof HTMLElement) field.focus()
      leave()
    }
    const followFocus = ({ target }: FocusEvent) => {
      const isWithin =
        target instanceof Element && (element?.contains(target) || target.closest('header, [role=banner]'))
      if (!isWithin) leave()
    }
    // A text field lets no key through to the page.
    document.addEventListener('keydown', pressKey, { capture: true })
    document.addEventListener('focusin', followFocus)
    return () => {
      for (const sibling of covered) sibling.inert = false
      document.removeEventListener('keydown', pressKey, { capture: true })
      document.removeEventListener('focusin', followFocus)
    }
  }, [layer])
}

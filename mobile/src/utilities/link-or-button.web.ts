import type { GestureResponderEvent } from 'react-native'

/**
 * What leads to an address is a link, which people open in another tab or copy. An ordinary press stays within the
 * app.
 */
export const linkOrButton = (href: string | undefined, onPress: (() => void) | undefined) => ({
  ...(href && { href }),
  accessibilityRole: href ? ('link' as const) : ('button' as const),
  onPress: (event: GestureResponderEvent) => {
    const { ctrlKey, metaKey, shiftKey } = event.nativeEvent as unknown as MouseEvent
    if (href && (ctrlKey || metaKey || shiftKey)) return
    event.preventDefault()
    onPress?.()
  },
})

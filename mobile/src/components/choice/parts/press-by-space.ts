import { Platform } from 'react-native'

type KeyEvent = { key?: string; target: unknown; currentTarget: unknown; preventDefault: () => void }

/** In a browser the space bar presses only buttons by itself. */
export const pressBySpace = (onPress: (() => void) | undefined): object =>
  Platform.OS === 'web' && onPress
    ? {
        onKeyDown: (event: KeyEvent) => {
          if (event.key !== ' ' || event.target !== event.currentTarget) return
          event.preventDefault()
          onPress()
        },
      }
    : {}

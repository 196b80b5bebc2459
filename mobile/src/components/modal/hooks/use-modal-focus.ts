import type { RefObject } from 'react'
import type { ViewInstance } from 'react-native'

import { useSetFocus } from '../../../hooks/use-set-focus'

/** Moves the screen reader into the modal; the platform keeps it there. */
export function useModalFocus(layer: RefObject<ViewInstance | null>, _onDismiss: () => void) {
  useSetFocus(layer)
}

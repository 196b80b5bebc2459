import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/**
 * Android's "back" closes what is on top: the layer that opened last is asked first, and the page beneath it only when
 * no layer is open.
 */
export function useCloseOnBack(isOpen: boolean, close: () => void) {
  const closeLayer = useEffectEvent(close)
  useEffect(() => {
    if (!isOpen) return undefined
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      closeLayer()
      return true
    })
    return () => subscription.remove()
  }, [isOpen])
}

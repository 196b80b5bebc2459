import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/**
 * Android's "back" closes what is on top: the layer that opened last is asked first, and the page beneath it only when
 * no layer is open. A layer of a screen that another one covers isn't asked. In a browser the page beneath is left by the
 * same step, which `close` is told.
 */
export function useCloseOnBack(isOpen: boolean, close: (isPageLeft: boolean) => void) {
  const screen = use(NavigationContext)
  const closeLayer = useEffectEvent(close)
  useEffect(() => {
    if (!isOpen) return undefined
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (screen?.isFocused() === false) return false
      closeLayer(false)
      return true
    })
    return () => subscription.remove()
  }, [isOpen, screen])
}

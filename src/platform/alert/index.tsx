import { useEffect } from 'react'
import { Alert } from 'react-native'

import type { BlockingAlertProps } from './types'

/** An alert that only its button closes. */
export function BlockingAlert({ title, message, buttonTitle, onPress }: BlockingAlertProps) {
  useEffect(() => {
    Alert.alert(title, message, [{ text: buttonTitle, onPress }], { cancelable: false })
  }, [title, message, buttonTitle, onPress])
  return null
}

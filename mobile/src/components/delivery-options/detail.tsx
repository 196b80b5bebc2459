import { Text } from '../text/text'
import { View } from '../view/view'
import type { DeliveryMethodState } from './types'

/** The terms of a method that can be had, or the reason why it can't. */
export function Detail({
  method,
  available,
  error,
  detail,
  basket,
  translationStrings: words,
}: DeliveryMethodState) {
  const reason = error ? words.stockLevelError : words.methodNotAvailable
  return (
    <View marginBottom={basket && method === 'delivery' ? 'zero' : 'lg'}>
      {available ? detail : <Text variant="caption">{reason}</Text>}
    </View>
  )
}

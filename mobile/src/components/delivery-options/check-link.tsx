import { Pressable } from 'react-native'

import { PressMargin } from '../../utilities/press-margin'
import { Text } from '../text/text'
import type { DeliveryMethodName, DeliveryMethodState } from './types'

type CheckLinkProps = Pick<DeliveryMethodState, 'method' | 'available' | 'translationStrings'> & {
  onCheckStockPress?: ((method: DeliveryMethodName) => void) | undefined
}

const slop = { top: 12, bottom: 12, left: 8, right: 8 }

/** Opens what there is to know about an available method. */
export function CheckLink({
  method,
  available,
  onCheckStockPress,
  translationStrings: words,
}: CheckLinkProps) {
  if (!available || !onCheckStockPress) return null
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={slop}
      onPress={() => onCheckStockPress(method)}
      testID={`method-cta-${method}`}
      style={({ pressed }) => ({ alignSelf: 'flex-start', opacity: pressed ? 0.6 : 1 })}
    >
      <PressMargin slop={slop} />
      <Text variant="caption" underline>
        {method === 'delivery' ? words.deliveryViewOptions : words.clickAndCollectCheckStock}
      </Text>
    </Pressable>
  )
}

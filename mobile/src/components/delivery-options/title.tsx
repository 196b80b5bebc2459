import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { DeliveryMethodState } from './types'

function status(available: boolean, error: boolean) {
  if (available) return { name: 'TickCircleFill', color: colours.success.base.value } as const
  if (error) return { name: 'WarningFill', color: colours.neutral.ash.value } as const
  return { name: 'UnavailableFill', color: colours.error.base.value } as const
}

/** A delivery method's name behind a sign that tells whether it can be had. */
export function Title({
  method,
  available,
  error,
  translationStrings: words,
}: Pick<DeliveryMethodState, 'method' | 'available' | 'error' | 'translationStrings'>) {
  const spoken =
    method === 'delivery'
      ? [words.availableForDelivery, words.notAvailableForDelivery]
      : [words.availableForClickAndCollect, words.notAvailableForClickAndCollect]
  return (
    <View row marginBottom="md" gap="sm">
      <Icon
        {...status(available, error)}
        width={18}
        height={18}
        accessible
        accessibilityLabel={spoken[available ? 0 : 1]}
      />
      <Text bold style={{ lineHeight: 18, flexShrink: 1 }}>
        {words[method]}
      </Text>
    </View>
  )
}

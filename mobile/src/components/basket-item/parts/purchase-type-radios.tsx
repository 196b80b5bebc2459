import { colours } from '../../../tokens/colours'
import { RadioButton } from '../../radio-button/radio-button'
import { View } from '../../view/view'
import type { BasketItemProps, PurchaseItemType } from '../types'

const line = { borderColor: colours.subscription.light.value }

/** Switches a line between a single purchase and repeat delivery. */
export function PurchaseTypeRadios({
  itemType,
  onRadioPress,
  translationStrings: words,
}: Pick<BasketItemProps, 'itemType' | 'onRadioPress' | 'translationStrings'>) {
  const purple = colours.subscription.base.value
  const choices: [PurchaseItemType, string, string?][] = [
    ['OneTimePurchase', words.oneTimeRadio],
    ['SubscriptionOnly', words.tidewellRadio, purple],
  ]
  return (
    <View row minHeight={80} accessibilityRole="radiogroup" style={[line, { borderTopWidth: 2 }]}>
      {choices.map(([type, label, colour], index) => (
        <View
          key={type}
          flex
          justifyContent="center"
          paddingHorizontal="lg"
          style={[line, index > 0 && { borderLeftWidth: 2 }]}
        >
          <RadioButton
            value={label}
            selected={itemType === type}
            selectionColor={colour}
            labelColor={colour}
            onChange={() => onRadioPress?.(type)}
          />
        </View>
      ))}
    </View>
  )
}

import { Pressable } from 'react-native'

import { colours } from '../../tokens/colours'
import { PressMargin } from '../../utilities/press-margin'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

export type RightCardIconProps = {
  onPress?: (() => void) | undefined
  /** Offers to delete in place of to edit. */
  showRemove?: boolean | undefined
  translationStrings: { rightIconText: string; rightIconA11yText: string }
}

const silver = colours.neutral.silver.value

/** The edit or delete control in a card's corner. */
export function RightCardIcon({ onPress, showRemove = false, translationStrings }: RightCardIconProps) {
  const name = showRemove ? 'DeleteOutline' : 'EditOutline'
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translationStrings.rightIconA11yText}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={({ pressed }) => ({ opacity: pressed ? 0.6 : 1 })}
    >
      <PressMargin slop={10} />
      <View row centerV accessibilityElementsHidden importantForAccessibility="no-hide-descendants" gap="sm">
        <Icon name={name} width={16} color={silver} testID={`right-card-icon-${name}`} />
        <View borderColor={silver} borderBottomWidth={1}>
          <Text variant="caption" bold color={silver} maxFontSizeMultiplier={1.1}>
            {translationStrings.rightIconText}
          </Text>
        </View>
      </View>
    </Pressable>
  )
}

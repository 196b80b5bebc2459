/*
 * Draws the toggle that opens and closes a shortened view, in one of two looks. It holds no state:
 * the owner passes `expanded`, a press calls back, and the new value returns as a prop that swaps
 * the words and, in the default look, the chevron too. The wording comes from the caller, and each
 * look reads its own pair of strings.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { Button } from '../button/button'
import { Icon } from '../icon/icon'
import { Text, type TextVariant } from '../text/text'
import { View } from '../view/view'

/**
 * Ghost mode reads `showMore` and `showLess`, outlined mode the `Detail` pair. Each is optional so
 * that a caller need only give the pair for its mode.
 */
export type ShowMoreStrings = {
  showMore?: string | undefined
  showLess?: string | undefined
  viewMoreDetail?: string | undefined
  viewLessDetail?: string | undefined
}

export type ShowMoreButtonProps = {
  /** The owner keeps `expanded` and flips it here. */
  handleShowMorePress: () => void
  expanded?: boolean | undefined
  translationStrings: ShowMoreStrings
  showIconLeft?: boolean | undefined
  containerStyle?: StyleProp<ViewStyle>
  mode?: 'ghost' | 'outlined' | undefined
  variant?: TextVariant | undefined
}

/** Switches between a short and a full view. */
export function ShowMoreButton({
  handleShowMorePress,
  expanded = false,
  translationStrings: words,
  showIconLeft = true,
  containerStyle,
  mode = 'ghost',
  variant,
}: ShowMoreButtonProps) {
  // This branch doesn't use `showIconLeft`, `containerStyle` or `variant`; they take effect in
  // ghost mode only.
  if (mode === 'outlined') {
    return (
      <View paddingTop="mega">
        <Button variant="outlined" size="small" theme="black" fullWidth={false} onPress={handleShowMorePress}>
          <Text bold>{expanded ? words.viewLessDetail : words.viewMoreDetail}</Text>
        </Button>
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ expanded }}
      aria-expanded={expanded}
      testID="show-more-pressable"
      hitSlop={10}
      onPress={handleShowMorePress}
      style={containerStyle}
    >
      <View row centerV>
        {showIconLeft ? (
          <Icon
            name={expanded ? 'ChevronUpOutline' : 'ChevronDownOutline'}
            height={18}
            style={{ marginRight: 6 }}
            testID="icon"
          />
        ) : null}
        <View borderBottomWidth={1} borderColor={colours.brand.dark.value}>
          <Text bold variant={variant}>
            {expanded ? words.showLess : words.showMore}
          </Text>
        </View>
      </View>
    </Pressable>
  )
}

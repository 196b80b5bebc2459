/*
 * Draws the link that shows or hides a card's details, with a chevron and words that follow
 * `expanded`. The owner keeps that state; a press only reports back.
 */
import { Pressable } from 'react-native'

import { spacing } from '../../../tokens/spacing'
import { accessibility } from '../../../utilities/accessibility'
import { PressMargin } from '../../../utilities/press-margin'
import { Icon } from '../../icon/icon'
import { Text } from '../../text/text'

/**
 * Adds 15 to the touch area above and below and nothing at the sides. `hitSlop` and `PressMargin`
 * share this object, so a change here reaches both.
 */
const slop = { top: 15, bottom: 15 }

/** Opens and closes a card's details. */
export const DetailsLink = ({ expanded, onPress }: { expanded: boolean; onPress: () => void }) => (
  <Pressable
    {...accessibility({ accessibilityRole: 'button' as const, accessibilityState: { expanded } })}
    hitSlop={slop}
    onPress={onPress}
    style={({ pressed }) => ({
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      opacity: pressed ? 0.6 : 1,
    })}
  >
    <PressMargin slop={slop} />
    <Icon name={expanded ? 'ChevronUpOutline' : 'ChevronDownOutline'} width={16} />
    <Text variant="caption">{expanded ? 'Hide details' : 'Show details'}</Text>
  </Pressable>
)

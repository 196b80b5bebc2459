import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { accessibility } from '../../utilities/accessibility'
import { RadioMark } from '../radio-button/parts/radio-mark'
import { Tag } from '../tag/tag'
import { View } from '../view/view'
import { RightCardIcon, type RightCardIconProps } from './right-card-icon'

export type SavedDetailsCardProps = {
  children?: ReactNode
  /** Fields and tick boxes of the card, below the part that selects it. */
  footer?: ReactNode
  presentation?: 'radio' | 'pressable' | undefined
  selected?: boolean | undefined
  /** The "Default" tag shows when the card is the primary one of those that can be. */
  isPrimary?: boolean | undefined
  isDefaultable?: boolean | undefined
  onSelect?: (() => void) | undefined
  onRightIconPress?: (() => void) | undefined
  hideRightIcon?: boolean | undefined
  showRemove?: boolean | undefined
  testID?: string | undefined
  translationStrings: RightCardIconProps['translationStrings'] & { default: string }
}

/** A card of saved details, to be chosen or managed. */
export function SavedDetailsCard({
  children,
  footer,
  presentation = 'radio',
  selected = false,
  isPrimary = false,
  isDefaultable = false,
  onSelect,
  onRightIconPress,
  hideRightIcon = false,
  showRemove,
  testID,
  translationStrings,
}: SavedDetailsCardProps) {
  const radio = presentation === 'radio'
  const tagged = isPrimary && isDefaultable
  const role = radio ? 'radio' : 'button'
  return (
    <View style={[styles.card, selected ? styles.selected : styles.idle]}>
      {tagged ? (
        <View absolute top={0} left={0}>
          <Tag size="small" flush theme="brand" label={translationStrings.default} />
        </View>
      ) : null}
      <Pressable
        {...accessibility({
          accessibilityRole: role,
          accessibilityState: radio ? { selected, checked: selected } : { selected },
        })}
        onPress={() => onSelect?.()}
        testID={testID}
        style={({ pressed }) => [
          styles.content,
          { paddingTop: tagged ? 40 : 20, paddingBottom: footer ? 12 : 20 },
          pressed && { opacity: 0.7 },
        ]}
      >
        {radio ? <RadioMark selected={selected} testID="saved-details-card-radio-indicator" /> : null}
        <View flex>{children}</View>
      </Pressable>
      {footer ? (
        <View paddingRight="lg" paddingBottom="xl" paddingLeft={radio ? 52 : 16} gap="md">
          {footer}
        </View>
      ) : null}
      {onRightIconPress && !hideRightIcon ? (
        <View absolute top={20} right={20}>
          <RightCardIcon
            onPress={onRightIconPress}
            showRemove={showRemove}
            translationStrings={translationStrings}
          />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 4, backgroundColor: colours.neutral.white.value },
  // The border takes its room from the padding, so that nothing moves when the card is chosen.
  idle: { borderWidth: 1, padding: 1, borderColor: colours.neutral.ash.value },
  selected: { borderWidth: 2, borderColor: colours.brand.base.value },
  content: { flexDirection: 'row', gap: spacing.md, paddingHorizontal: 16 },
})

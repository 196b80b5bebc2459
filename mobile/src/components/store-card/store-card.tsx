/*
 * Draws one store as a card with a name row, a details row and a part that folds out. Presses go
 * to the owner with the store's name, and the outcome comes back as `selected` and `expanded`.
 * `useStoreCard` prepares the content of the fold-out part, while the rules at the top of the
 * component settle what a press on the body does.
 */
import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Expandable } from '../expandable/expandable'
import { ExpandableContent } from '../expandable/expandable-content'
import { RadioButton } from '../radio-button/radio-button'
import { RightCardIcon } from '../saved-details-card/right-card-icon'
import { Tag } from '../tag/tag'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Availability } from './availability'
import { useStoreCard } from './hooks/use-store-card'
import { MissingItemsIndicator } from './missing-items-indicator'
import { DetailsLink } from './parts/details-link'
import { StoreCardExpandedContent } from './store-card-expanded-content'
import type { StoreCardProps } from './types'

/** A pet-care centre to collect from. Its owner keeps what is chosen and what is open. */
export function StoreCard(props: StoreCardProps) {
  const {
    name,
    distance,
    availability,
    selected = false,
    expanded = false,
    translationStrings: words,
  } = props
  // Without `canShowCollectionDetails` the card loses its border as well as the details row; the
  // fold-out part still follows `expanded`.
  const { isSelectable = true, hideAvailability = false, canShowCollectionDetails = true } = props
  // Taking `handleOnCardPress` out leaves in `details` just what the expanded content expects.
  const { handleOnCardPress, ...details } = useStoreCard(props)
  const showDetails = () => props.onShowDetailsPress(name)

  // When availability is hidden, its absence doesn't count against the store. Otherwise a store
  // without it can't be chosen, and its radio button is disabled.
  const canBeChosen = hideAvailability || Boolean(availability)
  // A selectable store with availability is chosen by this press. Without availability this is
  // undefined, and the next step falls back to the details. A store that isn't selectable gets a
  // handler only when `hideAvailability` is set; if not, the body has no press at all.
  const bodyPress = canBeChosen && (isSelectable || hideAvailability) ? handleOnCardPress : undefined
  // A store that can't be chosen still opens its details.
  const press = bodyPress ?? (isSelectable ? showDetails : undefined)
  // Used as the label of the radio button, or of the name when that is the control. A store
  // without availability gives 'Bath store, distance 11.8 miles'; with it, ', availability 1 hour'
  // follows.
  const spoken = `${name} store, distance ${distance}${availability ? `, availability ${availability}` : ''}`
  // This is an exact text match: '1 hour' gets the tag and the prefix for today, while 'Tomorrow'
  // gets the other prefix and bold text. A change in how the availability is worded would change
  // the look.
  const isAvailableIn1Hour = availability === '1 hour'

  return (
    <Expandable
      expanded={expanded}
      testID="store-card-container"
      style={[styles.card, canShowCollectionDetails && (selected ? styles.selected : styles.idle)]}
    >
      {props.isPreferredStore ? (
        <View absolute top={0} left={0}>
          <Tag size="small" flush theme="brand" label={words.preferredPetCareCentre} />
        </View>
      ) : null}
      {/* A pointer may press anywhere; a keyboard and a screen reader use the controls inside. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={press}
        testID="store-card-touchable-opacity"
        style={{ padding: selected ? 18 : 19, gap: spacing.xl, cursor: press ? 'pointer' : 'auto' }}
      >
        <View row justifyContent="space-between" marginTop={props.isPreferredStore ? 15 : 0} gap="md">
          <View row flexS alignItems="flex-start" gap="md">
            {isSelectable ? (
              <RadioButton
                hideLabel
                value={name}
                accessibilityLabel={spoken}
                selected={selected}
                disabled={!canBeChosen}
                onChange={handleOnCardPress}
              />
            ) : null}
            <Text
              variant="button"
              bold
              style={{ flexShrink: 1 }}
              {...(!isSelectable && bodyPress && { onPress: bodyPress, accessibilityLabel: spoken })}
            >
              {name}
            </Text>
          </View>
          {props.showEditButton ? (
            <RightCardIcon onPress={props.onRightIconPress} translationStrings={words} />
          ) : (
            <Text variant="caption" style={{ flexShrink: 0 }}>
              {distance}
            </Text>
          )}
        </View>
        {canShowCollectionDetails ? (
          <View row wrap centerV justifyContent="space-between" columnGap="md" rowGap="sm">
            <DetailsLink expanded={expanded} onPress={showDetails} />
            {props.showEditButton || hideAvailability ? null : (
              <Availability
                availability={availability}
                availabilityPrefix={
                  isAvailableIn1Hour
                    ? words.clickAndCollectAvailableToday
                    : words.clickAndCollectAvailableOther
                }
                isAvailableIn1Hour={isAvailableIn1Hour}
                translationStrings={words}
              />
            )}
          </View>
        ) : null}
      </Pressable>
      <View marginHorizontal={selected ? -2 : -1}>
        <ExpandableContent>
          <StoreCardExpandedContent {...props} {...details} />
        </ExpandableContent>
        <MissingItemsIndicator {...props} />
      </View>
    </Expandable>
  )
}

/**
 * Border and padding add up to 20 in both states: 1 + 19 when idle, 2 + 18 when selected. The
 * lower part has no such padding, so its side margin of -1 or -2 cancels the border instead. A
 * change to one of these widths needs the matching change in the padding and the margin.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: colours.neutral.white.value },
  // The thicker border takes its room from the padding, so that nothing moves when the card is chosen.
  idle: { borderRadius: 4, borderWidth: 1, borderColor: colours.neutral.silver.value },
  selected: { borderRadius: 4, borderWidth: 2, borderColor: colours.brand.base.value },
})

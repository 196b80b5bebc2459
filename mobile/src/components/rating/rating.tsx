import { spacing } from '../../tokens/spacing'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Stars } from './parts/stars'

export type RatingProps = {
  rating: number
  /** How many stars are drawn. */
  maxRating: number
  color?: string | undefined
  iconSize?: number | undefined
  /** Shown in brackets after the stars. */
  ratingCount?: number | undefined
}

/** A score as a row of stars. */
export const Rating = ({ rating, maxRating, color = 'gold', iconSize = 10, ratingCount }: RatingProps) => (
  <View
    row
    centerV
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Rating ${rating} out of ${maxRating} stars${ratingCount ? `, ${ratingCount} ratings` : ''}`}
    style={{ gap: spacing.sm }}
  >
    <Stars rating={rating} maxRating={maxRating} color={color} size={iconSize} />
    {ratingCount ? (
      <Text variant="legal" testID="rating-count">
        {`(${ratingCount})`}
      </Text>
    ) : null}
  </View>
)

import { memo } from 'react'
import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'

export type RatingProps = {
  rating: number
  /** How many stars are drawn. */
  maxRating: number
  color?: string | undefined
  iconSize?: number | undefined
  /** Shown in brackets after the stars. */
  ratingCount?: number | undefined
}

function star(share: number) {
  if (share >= 1) return { name: 'StarFill', testID: 'full star' } as const
  if (share >= 0.5) return { name: 'HalfStar', testID: 'half star' } as const
  return { name: 'StarOutline', testID: 'empty star' } as const
}

/** Long lists reuse their rows for other scores: only the stars that differ are drawn again. */
const Star = memo(Icon)

/** A score as a row of stars. */
export const Rating = ({ rating, maxRating, color = 'gold', iconSize = 10, ratingCount }: RatingProps) => (
  <Stack
    horizontal
    centerV
    spacing="sm"
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Rating ${rating} out of ${maxRating} stars`}
  >
    <Stack
      horizontal
      spacing="tiny"
      animationPreset="fadeIn"
      animationSpeed="medium"
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      {Array.from({ length: maxRating }, (_, index) => (
        <Star key={index} {...star(rating - index)} width={iconSize} color={color} />
      ))}
    </Stack>
    {ratingCount ? (
      <Text variant="legal" testID="rating-count">
        {`(${ratingCount})`}
      </Text>
    ) : null}
  </Stack>
)

import { Icon } from '../../icon/icon'
import { Stack } from '../../stack/stack'
import { star, type StarsProps } from './star'

/** The stars enter one after another. */
export const Stars = ({ rating, maxRating, color, size }: StarsProps) => (
  <Stack
    horizontal
    spacing="tiny"
    animationPreset="fadeIn"
    animationSpeed="medium"
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
  >
    {Array.from({ length: maxRating }, (_, index) => (
      <Icon key={index} {...star(rating - index)} width={size} color={color} />
    ))}
  </Stack>
)

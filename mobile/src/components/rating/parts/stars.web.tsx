import { spacing } from '../../../tokens/spacing'
import { glyphs } from '../../icon/parts/glyphs'
import { star, type StarsProps } from './star'

const glyphSize = 256
const gap = spacing.tiny

/** One drawing for all stars, and at once: lists show hundreds of them while they scroll. */
export const Stars = ({ rating, maxRating, color, size }: StarsProps) => (
  <svg
    width={maxRating * (size + gap) - gap}
    height={size}
    aria-hidden
    fill={color}
    style={{ display: 'block', flexShrink: 0 }}
  >
    {Array.from({ length: maxRating }, (_, index) => {
      const { name, testID } = star(rating - index)
      const place = `translate(${index * (size + gap)}) scale(${size / glyphSize})`
      return <path key={index} data-testid={testID} d={glyphs[name]} transform={place} />
    })}
  </svg>
)

/*
 * Draws one star as an outline over a coloured rectangle that is clipped to the star's shape.
 */
import { useId } from 'react'
import Svg, { ClipPath, Defs, Path, Rect } from 'react-native-svg'

const colour = '#fddc47'
const shape =
  'M16 3.200l3.900 8.100 8.900 1.200-6.500 6.200 1.600 8.800L16 23.200l-7.900 4.300 1.600-8.800-6.500-6.200 8.900-1.200z'

/** A star, filled from the left by that share. */
export function Star({ fill }: { fill: number }) {
  // Several stars share a page, and each must refer to its own clip path.
  const id = useId()
  // A fill of 0.5 makes the rectangle 14 wide, from 2 to 16, the middle of the star.
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32">
      <Defs>
        <ClipPath id={id}>
          <Path d={shape} />
        </ClipPath>
      </Defs>
      <Rect x={2} y={0} width={28 * fill} height={32} fill={colour} clipPath={`url(#${id})`} />
      <Path d={shape} fill="none" stroke={colour} strokeWidth={1.5} strokeLinejoin="round" />
    </Svg>
  )
}

import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'

import { cat, dog, type PetDrawing } from './pet-shapes'
import type { PetDrawingProps } from './types'

const draw =
  ({ width, height, shapes }: PetDrawing) =>
  (props: PetDrawingProps) => (
    <Svg viewBox={`0 0 ${width} ${height}`} {...props}>
      <Defs>
        {shapes.map(({ top, bottom }, index) => (
          <LinearGradient key={index} id={`fill${index}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={top} />
            <Stop offset="1" stopColor={bottom} />
          </LinearGradient>
        ))}
      </Defs>
      {shapes.map(({ d }, index) => (
        <Path key={index} d={d} fill={`url(#fill${index})`} />
      ))}
    </Svg>
  )

export const Cat = draw(cat)
export const Dog = draw(dog)

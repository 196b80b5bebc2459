import { useId } from 'react'

import { cat, dog, type PetDrawing } from './pet-shapes'
import type { PetDrawingProps } from './types'

/** The browser draws vectors itself. Its gradients share one page, so each drawing names its own. */
const draw = ({ width, height, shapes }: PetDrawing) =>
  function Drawing(props: PetDrawingProps) {
    const id = useId()
    return (
      <svg viewBox={`0 0 ${width} ${height}`} aria-hidden {...props}>
        {shapes.map(({ d, top, bottom }, index) => (
          <g key={index}>
            <linearGradient id={`${id}${index}`} x1="0" y1="0" x2="0" y2="1">
              <stop offset="0" stopColor={top} />
              <stop offset="1" stopColor={bottom} />
            </linearGradient>
            <path d={d} fill={`url(#${id}${index})`} />
          </g>
        ))}
      </svg>
    )
  }

export const Cat = draw(cat)
export const Dog = draw(dog)

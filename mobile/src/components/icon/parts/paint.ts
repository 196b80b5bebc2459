import { colours } from '../../../tokens/colours'
import type { CanvasProps } from './canvas-props'
import type { Shape } from './shapes'

/** Gives each shape its colour. A plain icon is one path, black unless it is told otherwise. */
export const paint = (drawing: string | readonly Shape[], color?: string): CanvasProps['shapes'] =>
  typeof drawing === 'string'
    ? [{ d: drawing, fill: color ?? colours.neutral.black.value }]
    : drawing.map(({ standard = 'none', ...shape }) => ({ ...shape, fill: shape.fill ?? color ?? standard }))

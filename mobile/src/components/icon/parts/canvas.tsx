/*
 * Renders painted shapes with `react-native-svg`, later ones over earlier ones.
 */
import Svg, { Path } from 'react-native-svg'

import type { CanvasProps } from './canvas-props'

/**
 * 'none' pulls the drawing to both sides; otherwise it keeps its ratio within them.
 */
export const Canvas = ({ width, height, viewBox, shapes, stretched }: CanvasProps) => (
  <Svg width={width} height={height} viewBox={viewBox} preserveAspectRatio={stretched ? 'none' : undefined}>
    {shapes.map((shape, index) => (
      <Path key={index} d={shape.d} fill={shape.fill} transform={shape.transform} />
    ))}
  </Svg>
)

import Svg, { Path } from 'react-native-svg'
import type { CanvasProps } from './canvas-props'

export const Canvas = ({ width, height, viewBox, shapes }: CanvasProps) => (
  <Svg
    width={width}
    height={height}
    viewBox={viewBox}
    // What fills its place takes its shape, too.
    preserveAspectRatio={height === '100%' ? 'none' : undefined}
  >
    {shapes.map((shape, index) => (
      <Path key={index} d={shape.d} fill={shape.fill} transform={shape.transform} />
    ))}
  </Svg>
)

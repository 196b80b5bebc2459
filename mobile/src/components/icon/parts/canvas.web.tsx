import type { CanvasProps } from './canvas-props'

/** The browser draws vectors itself; the phone's drawing library stays out of the page. */
export const Canvas = ({ width, height, viewBox, shapes, stretched }: CanvasProps) => (
  <svg
    width={width}
    height={height}
    viewBox={viewBox}
    preserveAspectRatio={stretched ? 'none' : undefined}
    aria-hidden
    style={{ display: 'block', flexShrink: 0 }}
  >
    {shapes.map((shape, index) => (
      <path key={index} d={shape.d} fill={shape.fill} transform={shape.transform} />
    ))}
  </svg>
)

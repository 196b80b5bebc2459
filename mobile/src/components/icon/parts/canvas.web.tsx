import type { CanvasProps } from './canvas-props'

/** The browser draws vectors itself; the phone's drawing library stays out of the page. */
export const Canvas = ({ width, height, viewBox, shapes }: CanvasProps) => (
  <svg
    width={width}
    height={height}
    viewBox={viewBox}
    aria-hidden
    style={{ display: 'block', flexShrink: 0 }}
  >
    {shapes.map((shape, index) => (
      <path key={index} d={shape.d} fill={shape.fill} transform={shape.transform} />
    ))}
  </svg>
)

/**
 * Shapes arrive with their final colours and are drawn in list order.
 */
export type CanvasProps = {
  width: number | string
  height: number | string
  viewBox: string
  stretched?: boolean
  shapes: readonly { d: string; fill: string; transform?: string }[]
}

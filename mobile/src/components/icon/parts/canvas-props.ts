export type CanvasProps = {
  width: number | string
  height: number | string
  viewBox: string
  shapes: readonly { d: string; fill: string; transform?: string }[]
}

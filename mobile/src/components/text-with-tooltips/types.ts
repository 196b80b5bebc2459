export type Tooltip<Value = unknown> = {
  /** The placeholder is this name between braces. */
  name: string
  title: string
  heading?: string | undefined
  value: Value
  onTooltipPress(this: void, value: Value, heading: string): void
}

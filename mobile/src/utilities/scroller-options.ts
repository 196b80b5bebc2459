export type ScrollerOptions = {
  /** The way from one resting place to the next. */
  interval: number
  /** Whether the customer can swipe. */
  enabled?: boolean
  /** Milliseconds of a movement that the program makes. */
  duration?: number
}

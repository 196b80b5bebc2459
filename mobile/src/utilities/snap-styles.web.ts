import type { ViewStyle } from 'react-native'

/** A browser's scroll view snaps by these styles: one on the row, the others on what it rests at. */
export const snapStyles = {
  row: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' },
  start: { scrollSnapAlign: 'start', scrollSnapStop: 'always' },
  end: { scrollSnapAlign: 'end' },
} as unknown as Record<'row' | 'start' | 'end', ViewStyle>

/** What stands at rest keeps this distance from the edges. */
export const snapInset = (inset: number) =>
  ({ scrollPaddingLeft: inset, scrollPaddingRight: inset }) as unknown as ViewStyle

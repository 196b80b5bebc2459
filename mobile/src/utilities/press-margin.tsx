import type { Insets } from 'react-native'

/** Phones widen a press area by `hitSlop`. */
export const PressMargin = (_: { slop: number | Insets }) => null

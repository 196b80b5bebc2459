import type { ViewStyle } from 'react-native'

/** Phones snap by the properties of the scroll view. */
export const snapStyles: Record<'row' | 'start' | 'end', ViewStyle> = { row: {}, start: {}, end: {} }

/** What stands at rest keeps this distance from the edges. On phones the interval of snapping sees to it. */
export const snapInset = (_: number): ViewStyle => ({})

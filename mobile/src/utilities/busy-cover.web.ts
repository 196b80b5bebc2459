import type { ViewStyle } from 'react-native'

/** A browser's window is resized at any time and may be much smaller than the screen. */
export const busyCover = (_over: 'screen' | 'window') =>
  ({ position: 'fixed', inset: 0 }) as unknown as ViewStyle

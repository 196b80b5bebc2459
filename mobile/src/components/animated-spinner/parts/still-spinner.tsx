import { ActivityIndicator } from 'react-native'

import { colours } from '../../../tokens/colours'

/** Turns until the animation has come. */
export const StillSpinner = () => (
  <ActivityIndicator size="large" color={colours.neutral.white.value} accessibilityLabel="Loading" />
)

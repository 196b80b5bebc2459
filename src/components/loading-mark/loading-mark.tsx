import { ActivityIndicator } from 'react-native'

import { colours } from '@/components/design-system'

/** Turns where a page is on its way. */
export const LoadingMark = () => (
  <ActivityIndicator size="large" color={colours.brand.base.value} accessibilityLabel="Loading" />
)

import { Platform } from 'react-native'

import { config } from '@/platform/config'
import { latePart, View } from 'pellory'

import type { PlacesMapProps } from './types'

/** Google's maps end an Android app that has no key for them. */
export const hasMaps = Platform.OS !== 'android' || config.GOOGLE_MAPS_KEY !== ''

/** Places on a map. The map's library loads when the first one is shown. */
export const PlacesMap = latePart<PlacesMapProps>(
  async () => (await import('./parts/map-canvas')).default,
  ({ style }) => <View bgColor="#cfe3ec" style={style} />,
)

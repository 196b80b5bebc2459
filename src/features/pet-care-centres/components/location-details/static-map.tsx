import { Pressable, StyleSheet } from 'react-native'

import type { Geolocation } from '@/api/contract/pet-care-centres'
import { View } from '@/components/design-system'
import { PlacesMap } from '@/platform/map'

type StaticMapProps = { geolocation: Geolocation; accessibilityLabel: string; onMapPress: () => void }

/** A picture of a place's surroundings. */
export const StaticMap = ({ geolocation, accessibilityLabel, onMapPress }: StaticMapProps) => (
  <View borderRadius={4} overflow="hidden">
    <View aria-hidden style={{ pointerEvents: 'none' }}>
      <PlacesMap still places={[{ id: 'centre', ...geolocation }]} style={{ height: 153 }} />
    </View>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onMapPress}
      testID="static-map"
      style={StyleSheet.absoluteFill}
    />
  </View>
)

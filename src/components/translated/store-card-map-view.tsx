import { PlacesMap } from '@/platform/map'
import type { StoreMapProps } from 'pellory'

/** The surroundings of one store, as a picture. */
export const StoreCardMapView = ({ latitude, longitude, ...view }: StoreMapProps) => (
  <PlacesMap
    {...view}
    still
    places={[{ id: 'store', latitude, longitude, testID: 'store-card-map-marker' }]}
  />
)

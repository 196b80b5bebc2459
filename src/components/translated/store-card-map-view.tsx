import type { StoreMapProps } from 'pellory'

import { PlacesMap } from '@/platform/map'

/** The surroundings of one store, as a picture. */
export const StoreCardMapView = ({ latitude, longitude, ...view }: StoreMapProps) => (
  <PlacesMap
    {...view}
    still
    places={[{ id: 'store', latitude, longitude, testID: 'store-card-map-marker' }]}
  />
)

import { View } from 'pellory'
import { lazy, Suspense } from 'react'

import type { PlacesMapProps } from './types'

const MapCanvas = lazy(() => import('./parts/map-canvas'))

/** Places on a map. The map's library loads when the first one is shown. */
export const PlacesMap = (props: PlacesMapProps) => (
  <Suspense fallback={<View bgColor="#cfe3ec" style={props.style} />}>
    <MapCanvas {...props} />
  </Suspense>
)

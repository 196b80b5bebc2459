import { useEffect, useRef, useState } from 'react'
import MapView, { Marker } from 'react-native-maps'

import { LocationPin } from 'pellory'

import type { PlacesMapProps } from '../types'

const edge = 56
const pinSize = 56

/** Around the first place; without one, the whole country. */
const regionOf = ([first]: PlacesMapProps['places']) =>
  first
    ? { latitude: first.latitude, longitude: first.longitude, latitudeDelta: 0.005, longitudeDelta: 0.007 }
    : { latitude: 54.5, longitude: -3, latitudeDelta: 10, longitudeDelta: 10 }

export default function MapCanvas({ places, onPressPlace, still = false, style, testID }: PlacesMapProps) {
  const map = useRef<MapView>(null)
  const [ready, setReady] = useState(false)

  // The parent often builds the list anew: only another content moves the map.
  const content = JSON.stringify(places)
  useEffect(() => {
    if (!ready) return
    const shown = JSON.parse(content) as PlacesMapProps['places']
    if (shown.length > 1)
      map.current?.fitToCoordinates([...shown], {
        edgePadding: { top: edge, right: edge, bottom: edge, left: edge },
        animated: false,
      })
    else map.current?.animateToRegion(regionOf(shown), 0)
  }, [content, ready])

  return (
    <MapView
      ref={map}
      testID={testID}
      style={style}
      onMapReady={() => setReady(true)}
      initialRegion={regionOf(places)}
      scrollEnabled={!still}
      zoomEnabled={!still}
      rotateEnabled={false}
      pitchEnabled={false}
    >
      {places.map(({ id, latitude, longitude, label, count, testID: pinID }) => (
        <Marker
          key={id}
          identifier={id}
          testID={pinID}
          coordinate={{ latitude, longitude }}
          accessibilityLabel={label}
          onPress={() => onPressPlace?.(id)}
          // Apple's maps else put its middle on the place, and not its tip.
          centerOffset={{ x: 0, y: -pinSize / 2 }}
        >
          <LocationPin pinSize={pinSize} textVariant="subheading" count={count} />
        </Marker>
      ))}
    </MapView>
  )
}

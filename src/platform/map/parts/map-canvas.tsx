import { useEffect, useRef, useState } from 'react'
import MapView, { Marker } from 'react-native-maps'

import { LocationPin } from 'pellory'

import type { PlacesMapProps } from '../types'

const edge = 56

export default function MapCanvas({ places, onPressPlace, still = false, style, testID }: PlacesMapProps) {
  const map = useRef<MapView>(null)
  const [ready, setReady] = useState(false)
  const [first] = places

  useEffect(() => {
    if (ready && places.length > 1)
      map.current?.fitToCoordinates([...places], {
        edgePadding: { top: edge, right: edge, bottom: edge, left: edge },
        animated: false,
      })
  }, [places, ready])

  return (
    <MapView
      ref={map}
      testID={testID}
      style={style}
      onMapReady={() => setReady(true)}
      initialRegion={
        first
          ? {
              latitude: first.latitude,
              longitude: first.longitude,
              latitudeDelta: 0.005,
              longitudeDelta: 0.007,
            }
          : { latitude: 54.5, longitude: -3, latitudeDelta: 10, longitudeDelta: 10 }
      }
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
        >
          <LocationPin pinSize={56} textVariant="subheading" count={count} />
        </Marker>
      ))}
    </MapView>
  )
}

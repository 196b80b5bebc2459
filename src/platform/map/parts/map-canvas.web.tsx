import 'leaflet/dist/leaflet.css'

import { map as createMap, latLngBounds, layerGroup, marker, type LayerGroup, type Map } from 'leaflet'
import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react'
import { View } from 'react-native'

import type { PlacesMapProps } from '../types'
import { drawCountry } from './country'
import { pinIcon } from './pin-icon'

// A built page has them at hand, but not in use.
for (const styles of document.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]')) styles.media = 'all'

const unitedKingdom = latLngBounds([47, -15], [62.5, 8])

/** A drawn map of the country: it needs no key, no tiles and no network. */
export default function MapCanvas({ places, onPressPlace, still = false, style, testID }: PlacesMapProps) {
  const host = useRef<ComponentRef<typeof View>>(null)
  const drawn = useRef<{ map: Map; pins: LayerGroup }>(null)
  const press = useEffectEvent((id: string) => onPressPlace?.(id))

  useEffect(() => {
    const element: unknown = host.current
    if (!(element instanceof HTMLElement)) return undefined
    const map = createMap(element, {
      preferCanvas: true,
      zoomSnap: 0.25,
      minZoom: 5,
      maxZoom: 14,
      maxBounds: unitedKingdom,
      zoomControl: !still,
      dragging: !still,
      touchZoom: !still,
      scrollWheelZoom: !still,
      doubleClickZoom: !still,
      boxZoom: !still,
      keyboard: !still,
    }).setView([54.5, -3], 5)
    drawCountry(map)
    drawn.current = { map, pins: layerGroup().addTo(map) }
    const resize = new ResizeObserver(() => map.invalidateSize())
    resize.observe(element)
    return () => {
      resize.disconnect()
      map.remove()
      drawn.current = null
    }
  }, [still])

  // The parent often builds the list anew: only another content moves the map.
  const content = JSON.stringify(places)
  useEffect(() => {
    if (!drawn.current) return
    const { map, pins } = drawn.current
    const shown = JSON.parse(content) as PlacesMapProps['places']
    pins.clearLayers()
    for (const { id, latitude, longitude, label, count, testID: pinID } of shown) {
      const pin = marker([latitude, longitude], {
        icon: pinIcon(count),
        alt: label,
        interactive: !still,
        keyboard: !still,
      })
      pin.on('click', () => press(id)).addTo(pins)
      const element = pin.getElement()
      // The library only opens its own popups by keyboard.
      if (!still)
        element?.addEventListener('keydown', (event) => {
          if (event.key !== 'Enter' && event.key !== ' ') return
          event.preventDefault()
          press(id)
        })
      if (label) element?.setAttribute('aria-label', label)
      if (pinID) element?.setAttribute('data-testid', pinID)
    }
    if (shown.length)
      map.fitBounds(latLngBounds(shown.map(({ latitude, longitude }) => [latitude, longitude])), {
        padding: [56, 56],
        maxZoom: shown.length > 1 ? 11 : 9,
        animate: false,
      })
  }, [content, still])

  return (
    <View
      ref={host}
      testID={testID}
      // A layer of its own keeps the map's many layers below the page's headers.
      style={[{ backgroundColor: '#cfe3ec', zIndex: 0, overflow: 'hidden' }, style]}
    />
  )
}

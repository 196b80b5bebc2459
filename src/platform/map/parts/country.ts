import { circle, divIcon, geoJSON, layerGroup, marker, type Map, type Point } from 'leaflet'

import land from '../data/land.json'
import towns from '../data/towns.json'

type Town = [name: string, latitude: number, longitude: number, thousands: number]

const labelStyle =
  'position:absolute;transform:translate(-50%,-50%);white-space:nowrap;color:#525252;font:600 11px Nunito_600SemiBold,system-ui;text-shadow:0 0 3px #fff,0 0 3px #fff'

/** Names the largest towns in view that have room for their names. */
function labelTowns(map: Map) {
  const names = layerGroup().addTo(map)
  const label = () => {
    names.clearLayers()
    const placed: Point[] = []
    for (const [name, latitude, longitude] of towns as Town[]) {
      if (placed.length === 40) return
      if (!map.getBounds().contains([latitude, longitude])) continue
      const here = map.latLngToContainerPoint([latitude, longitude])
      if (placed.some(({ x, y }) => Math.abs(x - here.x) < 72 && Math.abs(y - here.y) < 18)) continue
      placed.push(here)
      const icon = divIcon({
        className: '',
        iconSize: [0, 0],
        html: `<span style="${labelStyle}">${name}</span>`,
      })
      marker([latitude, longitude], { icon, interactive: false, keyboard: false }).addTo(names)
    }
  }
  map.on('moveend', label)
  label()
}

/** Draws coasts and towns from data that comes with the app. */
export function drawCountry(map: Map) {
  map.attributionControl.setPrefix(false).addAttribution('Natural Earth, GeoNames')
  geoJSON(land as Parameters<typeof geoJSON>[0], {
    interactive: false,
    style: (feature) => ({
      fillColor: feature?.properties?.uk === true ? '#f6f3e8' : '#e6e4dc',
      fillOpacity: 1,
      color: '#9fbfce',
      weight: 1,
    }),
  }).addTo(map)
  for (const [, latitude, longitude, thousands] of towns as Town[])
    circle([latitude, longitude], {
      radius: Math.sqrt(thousands) * 150,
      stroke: false,
      fillColor: '#d9d2c0',
      fillOpacity: 0.8,
      interactive: false,
    }).addTo(map)
  labelTowns(map)
}

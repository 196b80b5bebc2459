import { divIcon } from 'leaflet'

const width = 36
const height = 46

/** A pin whose tip stands on its place, with a number or a dot in its head. */
export const pinIcon = (count?: number) =>
  divIcon({
    className: '',
    iconSize: [width, height],
    iconAnchor: [width / 2, height - 1],
    html: `<svg width="${width}" height="${height}" viewBox="0 0 36 46" aria-hidden="true">
      <path d="M18 45C9 33 2 26 2 17a16 16 0 0 1 32 0c0 9-7 16-16 28Z" fill="#00871E" stroke="#fff" stroke-width="2"/>
      ${
        count
          ? `<text x="18" y="22.5" text-anchor="middle" fill="#fff" style="font:700 16px Nunito_700Bold,system-ui">${count}</text>`
          : '<circle cx="18" cy="17" r="5.5" fill="#fff"/>'
      }
    </svg>`,
  })

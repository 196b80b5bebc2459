import { Linking, Platform } from 'react-native'

/** Nothing happens on a device that has no app for the link. */
const open = (link: string) => void Linking.openURL(link).catch(() => undefined)

export const openDialler = (phoneNumber: string) =>
  open(Platform.OS === 'web' ? `tel:${phoneNumber}` : `tel://${phoneNumber}`)

type MapsPlace = { latitude: number; longitude: number; name?: string }

/** Shows a place in the device's maps app under its name, or on a map page in a browser. */
export function openMaps({ latitude, longitude, name }: MapsPlace) {
  const place = `${latitude},${longitude}`
  const label = encodeURIComponent(name ?? 'Tovenwick')
  const links: Partial<Record<typeof Platform.OS, string>> = {
    ios: `maps:0,0?q=${label}@${place}`,
    android: name ? `geo:0,0?q=${place}(${label})` : `geo:${place}?q=${label}`,
  }
  open(links[Platform.OS] ?? `https://www.google.com/maps/search/?api=1&query=${place}`)
}

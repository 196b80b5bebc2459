import { Linking, Platform } from 'react-native'

/** Nothing happens on a device that has no app for the link. */
const open = (link: string) => void Linking.openURL(link).catch(() => undefined)

export const openDialler = (phoneNumber: string) =>
  open(Platform.OS === 'web' ? `tel:${phoneNumber}` : `tel://${phoneNumber}`)

const searchLabel = 'Tovenwick'

/** Shows a place in the device's maps app, or on a map page in a browser. */
export function openMaps({ latitude, longitude }: { latitude: number; longitude: number }) {
  const place = `${latitude},${longitude}`
  const links: Partial<Record<typeof Platform.OS, string>> = {
    ios: `maps:0,0?q=${searchLabel}@${place}`,
    android: `geo:${place}?q=${searchLabel}`,
  }
  open(links[Platform.OS] ?? `https://www.google.com/maps/search/?api=1&query=${place}`)
}

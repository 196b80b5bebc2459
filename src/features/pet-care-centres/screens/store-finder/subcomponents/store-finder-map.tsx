import type { FoundCentre } from '@/features/pet-care-centres/pet-care-centres-api'
import { openSheet } from '@/navigation/ways-out'
import { PlacesMap } from '@/platform/map'

const mostPins = 10

/** The nearest centres, numbered as in the list. A pin opens the card of its centre. */
export function StoreFinderMap({ stores }: { stores: readonly FoundCentre[] }) {
  const shown = stores.slice(0, mostPins)
  const showCard = (id: string) => {
    const index = shown.findIndex(({ locationId }) => locationId === id)
    const payload = { selectedStoreWithPosition: { store: shown[index], position: index + 1 } }
    openSheet('store-finder-card-sheet', { payload })
  }
  return (
    <PlacesMap
      testID="store-finder-map"
      places={shown.map(({ locationId, name, geolocation }, index) => ({
        id: locationId,
        ...geolocation,
        label: `${index + 1}. ${name}`,
        count: index + 1,
      }))}
      onPressPlace={showCard}
      style={{ width: '100%', aspectRatio: 1, maxHeight: 560, borderRadius: 8 }}
    />
  )
}

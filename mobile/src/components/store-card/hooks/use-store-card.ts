/*
 * Turns a store's raw fields into what its card shows and does: an address text, rows of opening
 * hours, one spoken sentence and two press handlers. It calls no React hook itself, so the values
 * are built anew on each call.
 */
import { openMaps } from '../../../utilities/open-outside'
import type { StoreCardProps } from '../types'

type Settings = Pick<StoreCardProps, 'onCardPress' | 'address' | 'geolocation' | 'name' | 'openingTimes'>

export function useStoreCard({ onCardPress, address, geolocation, name, openingTimes }: Settings) {
  const { line1, line2, city } = address
  const openingRows = openingTimes.map(({ day, opensAt, closesAt, isClosed }) => ({
    day,
    hours: isClosed ? 'Closed' : `${opensAt} - ${closesAt}`,
  }))
  const spokenRows = openingRows.map(({ day, hours }) => `${day} ${hours}`)
  // The address breaks after `line1`; without a `line2` the second line is just the city.
  return {
    addressFormatted: `${line1},\n${line2 ? `${line2}, ` : ''}${city}`,
    openingRows,
    openingTimesLabel: `Store opening times are, ${spokenRows.join(', ')}`,
    latitude: geolocation.latitude,
    longitude: geolocation.longitude,
    handleOpenMapsPress: () => openMaps(geolocation),
    handleOnCardPress: () => onCardPress(name),
  }
}

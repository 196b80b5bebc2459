import { openMaps } from '../../../utilities/open-outside'
import type { StoreCardProps } from '../types'

type Settings = Pick<StoreCardProps, 'onCardPress' | 'address' | 'geolocation' | 'name' | 'openingTimes'>

export function useStoreCard({ onCardPress, address, geolocation, name, openingTimes }: Settings) {
  const { line1, line2, city } = address
  const rows = openingTimes.map(({ day, opensAt, closesAt }) => `${day} ${opensAt} - ${closesAt}`)
  return {
    addressFormatted: `${line1},\n${line2 ? `${line2}, ` : ''}${city}`,
    openingTimesLabel: `Store opening times are, ${rows.join(', ')}`,
    latitude: geolocation.latitude,
    longitude: geolocation.longitude,
    handleOpenMapsPress: () => openMaps(geolocation),
    handleOnCardPress: () => onCardPress(name),
  }
}

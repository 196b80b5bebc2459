import { addressFormatter, Button, Icon, LocationPin, openMaps, Text, View } from '@/components/design-system'
import type { FoundCentre } from '@/features/pet-care-centres/pet-care-centres-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

type StoreFinderCardProps = {
  storeFinderItem: FoundCentre
  position: number
  afterDirectionsPressed?: () => void
  afterStoreDetailsPressed?: () => void
}

const services = [
  ['Retail', 'StoreFinder.StoreFinderCard.availableServicesStore'],
  ['Vets', 'StoreFinder.StoreFinderCard.availableServicesVets'],
  ['Groom', 'StoreFinder.StoreFinderCard.availableServicesGrooming'],
] as const

/** A vet practice or salon that stands alone has a page of its own kind. */
const pageOf = ([only, ...others]: readonly string[]) => {
  if (only === 'Vets' && !others.length) return 'Veltano'
  if (only === 'Groom' && !others.length) return 'Clipwell'
  return 'PetCareCentre'
}

/** A centre that was found, with the ways on from here. */
export function StoreFinderCard({
  storeFinderItem: { locationId, name, address, geolocation, availableServices, milesFromSearchPoint },
  position,
  afterDirectionsPressed,
  afterStoreDetailsPressed,
}: StoreFinderCardProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const distance = Number.parseFloat(milesFromSearchPoint) || 0

  const showDirections = () => {
    openMaps({ ...geolocation, name })
    afterDirectionsPressed?.()
  }
  const showDetails = () => {
    open(pageOf(availableServices), { locationId })
    afterStoreDetailsPressed?.()
  }
  const directions = t('StoreFinder.StoreFinderCard.directions')
  const details = t('StoreFinder.StoreFinderCard.storeDetails')
  return (
    <View gap="md">
      <View row centerV gap="sm">
        <LocationPin count={position} pinSize={30} />
        <Text bold numberOfLines={2} accessibilityRole="header" style={{ flex: 1 }}>
          {name}
        </Text>
        <Text variant="caption">
          <Text variant="caption" bold>
            {distance}
          </Text>
          {` ${t('StoreFinder.StoreFinderCard.miles')}`}
        </Text>
      </View>
      <Text variant="caption">{addressFormatter(address)}</Text>
      <View row wrap centerV columnGap="sm">
        <Icon name="ShopOutline" width={16} height={16} />
        <Text variant="caption" bold>
          {t('StoreFinder.StoreFinderCard.availableServices')}
        </Text>
        <Text variant="caption">
          {services
            .filter(([service]) => availableServices.includes(service))
            .map(([, label]) => t(label))
            .join(' • ')}
        </Text>
      </View>
      <View row marginTop="xxs" gap="sm">
        <View flex>
          <Button
            theme="black"
            size="small"
            label={details}
            accessibilityLabel={`${details}, ${name}`}
            onPress={showDetails}
            style={{ minHeight: 44, paddingHorizontal: 8 }}
          />
        </View>
        <View flex>
          <Button
            theme="black"
            size="small"
            variant="outlined"
            label={directions}
            accessibilityLabel={`${directions}, ${name}`}
            onPress={showDirections}
            style={{ minHeight: 44, paddingHorizontal: 8 }}
          />
        </View>
      </View>
    </View>
  )
}

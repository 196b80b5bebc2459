import type { CentreAddress, Geolocation } from '@/api/contract/pet-care-centres'
import {
  addressFormatter,
  Button,
  colours,
  columnOf,
  Icon,
  openMaps,
  spacing,
  StoreOpenClosed,
  Text,
  View,
  type IconName,
} from '@/components/design-system'
import type { CentreTimes } from '@/components/translated/use-store-open-closed'
import { useTranslation } from '@/i18n/use-translation'
import { hasMaps } from '@/platform/map'

import { AvailableServices, type AvailableServicesProps } from './available-services'
import { StaticMap } from './static-map'

type LocationDetailsProps = CentreTimes & {
  name: string
  address: CentreAddress
  geolocation: Geolocation
  hasParking: boolean
  /** The parts of a centre that have a sheet of their own. */
  services?: AvailableServicesProps
}

const Line = ({ icon, text }: { icon: IconName; text: string }) => (
  <View row gap="md">
    <Icon name={icon} width={20} height={20} style={{ marginTop: 2 }} />
    <Text style={{ flexShrink: 1 }}>{text}</Text>
  </View>
)

/** Where a place is, whether it is open, and the way there. */
export function LocationDetails({
  name,
  address,
  geolocation,
  hasParking,
  services,
  ...times
}: LocationDetailsProps) {
  const { t } = useTranslation()
  const directions = t('LocationDetails.getDirections')
  const showDirections = () => openMaps({ ...geolocation, name })
  return (
    <View bgColor={colours.flavours['off-white'].value} testID="location-details">
      {hasMaps ? (
        <StaticMap
          geolocation={geolocation}
          accessibilityLabel={`${directions}, ${name}`}
          onMapPress={showDirections}
        />
      ) : null}
      <View padding="lg" paddingBottom="xxl" style={[columnOf('page'), { gap: spacing.lg }]}>
        <Text type="brand" variant="heading_2" accessibilityRole="header">
          {name}
        </Text>
        <View>
          <StoreOpenClosed {...times} />
        </View>
        {services?.hasGroom || services?.hasVets ? <AvailableServices {...services} /> : null}
        <Line icon="LocationPinOutline" text={addressFormatter(address)} />
        {hasParking ? (
          <Line icon="DeliveryOutline" text={t('LocationDetails.availableServices.parking')} />
        ) : null}
        <Button label={directions} onPress={showDirections} />
      </View>
    </View>
  )
}

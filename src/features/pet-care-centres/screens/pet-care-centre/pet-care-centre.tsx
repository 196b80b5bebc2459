import type { PetCareCentreDetails } from '@/api/contract/pet-care-centres'
import { Accordion, InfoSection, Stack, Text, View, type IconName } from '@/components/design-system'
import { BulletedList } from '@/features/pet-care-centres/components/centre-details/bulleted-list'
import { CentrePage } from '@/features/pet-care-centres/components/centre-page/centre-page'
import { LocationDetails } from '@/features/pet-care-centres/components/location-details/location-details'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { AalNumber } from './aal-number'
import { centreSections } from './centre-sections'

/** What the parts of a centre offer. */
function Offers({ centre }: { centre: PetCareCentreDetails }) {
  const { t } = useTranslation()
  const { retail, clipwell, veltano, helpAndAdvice } = centre
  const lists: [label: string, icon: IconName, items: string[] | undefined][] = [
    [t('PetCareCentre.storeServices.title'), 'StoreOutline', retail?.services],
    [t('PetCareCentre.helpAndAdvice.title'), 'SupportOutline', helpAndAdvice],
    [t('PetCareCentre.GroomingServices.title'), 'DogOutline', clipwell?.services],
    [t('PetCareCentre.VetServices.title'), 'StoreOutline', veltano?.services],
  ]
  const licence = retail?.animalActivitiesLicensingDetails
  return (
    <Stack spacing="mega">
      {lists.map(([label, icon, items]) =>
        items ? (
          <InfoSection key={label} icon={icon} label={label}>
            <BulletedList listItems={items} />
          </InfoSection>
        ) : null,
      )}
      {licence ? <AalNumber description={licence} /> : null}
    </Stack>
  )
}

function Centre({ centre }: { centre: PetCareCentreDetails }) {
  const { t } = useTranslation()
  const { retail, veltano, clipwell } = centre
  return (
    <>
      {retail ? (
        <LocationDetails
          name={centre.name}
          address={centre.address}
          geolocation={centre.geolocation}
          hasParking={centre.hasParking}
          openingTimes={retail.openingTimes}
          // Open around the clock, a practice may have no times; without any here, it would speak for the store.
          vetOpeningTimes={veltano && (veltano.openingTimes ?? [])}
          groomOpeningTimes={clipwell?.openingTimes}
          is24Hr={veltano?.is24Hr}
          services={centre}
        />
      ) : null}
      <View paddingHorizontal="lg" paddingTop="lg" column="page">
        <Accordion data={centreSections(centre)} isExpandMultiple openFirstItem />
        <Text
          type="brand"
          variant="heading_3"
          accessibilityRole="header"
          style={{ marginTop: 20, marginBottom: 24 }}
        >
          {t('PetCareCentre.petCareCentreServices.whatsAtThisStore')}
        </Text>
        <Offers centre={centre} />
      </View>
    </>
  )
}

/** Everything about one centre: its store, vet practice and grooming salon. */
export const PetCareCentre = ({ route }: { route: RouteOf<'PetCareCentre'> }) => (
  <CentrePage locationId={route.params.locationId}>{(centre) => <Centre centre={centre} />}</CentrePage>
)

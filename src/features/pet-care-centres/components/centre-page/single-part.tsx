import type { ReactNode } from 'react'

import type { PetCareCentreDetails, SalonPartDetails, VetPartDetails } from '@/api/contract/pet-care-centres'
import { InfoSection, Stack, Text } from '@/components/design-system'

import { BulletedList } from '../centre-details/bulleted-list'
import { LocationDetails } from '../location-details/location-details'

type SinglePartProps = {
  centre: PetCareCentreDetails
  part: SalonPartDetails & Pick<VetPartDetails, 'is24Hr'>
  heading: string
  servicesTitle: string
  services: string[] | undefined
  children: ReactNode
}

/** The content of a page about a practice or a salon that stands alone. */
export const SinglePart = ({ centre, part, heading, servicesTitle, services, children }: SinglePartProps) => (
  <>
    <LocationDetails
      name={part.name}
      address={centre.address}
      geolocation={centre.geolocation}
      hasParking={centre.hasParking}
      openingTimes={part.openingTimes}
      is24Hr={part.is24Hr}
    />
    <Stack spacing="mega" paddingTop="xxl" paddingHorizontal="lg" column="page">
      <Text type="brand" variant="heading_3" accessibilityRole="header">
        {heading}
      </Text>
      {services ? (
        <InfoSection icon="StoreOutline" label={servicesTitle}>
          <BulletedList listItems={services} />
        </InfoSection>
      ) : null}
      {children}
    </Stack>
  </>
)

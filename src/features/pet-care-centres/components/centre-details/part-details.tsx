import type { RetailPartDetails, SalonPartDetails, VetPartDetails } from '@/api/contract/pet-care-centres'
import { InfoSection, Stack, TextLink } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'

import { BookingsAndEnquiries } from './bookings-and-enquiries'
import { Contact } from './contact'
import { OpeningHours } from './opening-hours'

/** What there is to know of a centre's store. */
export function TovenwickDetails({ store }: { store: RetailPartDetails }) {
  const { t } = useTranslation()
  const { eventsUrl } = store
  return (
    <Stack spacing="jumbo">
      <OpeningHours openingTimes={store.openingTimes} />
      <Contact contactNumber={store.contactNumber} />
      {eventsUrl ? (
        <InfoSection icon="StarOutline" label={t('PetCareCentre.accordion.activitiesAndEventsTitle')}>
          <TextLink onPress={() => openPage(eventsUrl)}>
            {t('PetCareCentre.accordion.activitiesAndEventsLink')}
          </TextLink>
        </InfoSection>
      ) : null}
    </Stack>
  )
}

export const VeltanoDetails = ({ practice }: { practice: VetPartDetails }) => (
  <Stack spacing="jumbo">
    <OpeningHours openingTimes={practice.openingTimes} is24Hr={practice.is24Hr} />
    <Contact contactNumber={practice.contactNumber} emergencyContactUrl={practice.emergencyContactUrl} />
    {practice.consultationUrl ? (
      <BookingsAndEnquiries bookingAndEnquiriesUrl={practice.consultationUrl} />
    ) : null}
  </Stack>
)

export const TovenwickGroomingDetails = ({ salon }: { salon: SalonPartDetails }) => (
  <Stack spacing="jumbo">
    <OpeningHours openingTimes={salon.openingTimes} />
    <Contact contactNumber={salon.contactNumber} />
    {salon.appointmentUrl ? <BookingsAndEnquiries bookingAndEnquiriesUrl={salon.appointmentUrl} /> : null}
  </Stack>
)

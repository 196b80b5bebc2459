import { Button, InfoSection } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'

export function BookingsAndEnquiries({ bookingAndEnquiriesUrl }: { bookingAndEnquiriesUrl: string }) {
  const { t } = useTranslation()
  return (
    <InfoSection icon="Calendar" label={t('PetCareCentre.bookingsAndEnquiries.title')}>
      <Button
        variant="outlined"
        label={t('PetCareCentre.bookingsAndEnquiries.button')}
        onPress={() => openPage(bookingAndEnquiriesUrl)}
      />
    </InfoSection>
  )
}

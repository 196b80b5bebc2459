import { colours, View } from '@/components/design-system'
import { InfoPage } from '@/components/info-page/info-page'
import { BookAppointmentBanner } from '@/features/grooming/components/book-appointment-banner'
import { HeroBanner } from '@/features/grooming/components/hero-banner'
import { useGrooming } from '@/features/grooming/components/use-grooming'
import { Bookings } from '@/features/pet-care-centres/components/bookings/bookings'

import { SevenPoints } from './seven-points'

/** What groomers look at before they begin. */
export function GroomingSevenPoints() {
  const { t } = useGrooming()
  return (
    <InfoPage testID="grooming-seven-points">
      <HeroBanner
        title={t('Grooming.SevenPoints.HeroBanner.title')}
        subtitle={t('Grooming.SevenPoints.HeroBanner.subtitle')}
        image="grooming-7points-hero.png"
        light
      />
      <SevenPoints />
      <View bgColor={colours.flavours['off-white'].value} paddingBottom="mega">
        <Bookings />
      </View>
      <BookAppointmentBanner />
    </InfoPage>
  )
}

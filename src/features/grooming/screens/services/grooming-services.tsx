import { colours, View } from '@/components/design-system'
import { InfoPage } from '@/components/info-page/info-page'
import { BookAppointmentBanner } from '@/features/grooming/components/book-appointment-banner'
import { HeroBanner } from '@/features/grooming/components/hero-banner'
import { Services } from '@/features/grooming/components/services'
import { UpgradeBanner } from '@/features/grooming/components/upgrade-banner'
import { useGrooming } from '@/features/grooming/components/use-grooming'

import { GroomType } from './groom-type'

/** Which groom there is, for which dog, at what price. */
export function GroomingServices() {
  const { t } = useGrooming()
  return (
    <InfoPage testID="grooming-services">
      <HeroBanner
        title={t('Grooming.Services.HeroBanner.title')}
        subtitle={t('Grooming.Services.HeroBanner.subtitle')}
        image="grooming-services-hero.png"
        light
      />
      <View bgColor={colours.flavours['off-white'].value}>
        <Services />
        <UpgradeBanner />
        <GroomType />
        <BookAppointmentBanner />
      </View>
    </InfoPage>
  )
}

import { colours, View } from '@/components/design-system'
import { InfoPage } from '@/components/info-page/info-page'

import { BookAppointmentBanner } from '../../components/book-appointment-banner'
import { HeroBanner } from '../../components/hero-banner'
import { Services } from '../../components/services'
import { UpgradeBanner } from '../../components/upgrade-banner'
import { useGrooming } from '../../components/use-grooming'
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

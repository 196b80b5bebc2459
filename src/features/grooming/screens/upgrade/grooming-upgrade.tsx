import { colours } from '@/components/design-system'
import { InfoPage } from '@/components/info-page/info-page'
import { BookAppointmentBanner } from '@/features/grooming/components/book-appointment-banner'
import { HeroBanner } from '@/features/grooming/components/hero-banner'
import { useGrooming } from '@/features/grooming/components/use-grooming'

import { Packages } from './packages'

/** What can be added to a groom. */
export function GroomingUpgrade() {
  const { t } = useGrooming()
  return (
    <InfoPage testID="grooming-upgrade">
      <HeroBanner
        title={t('Grooming.Upgrade.HeroBanner.title')}
        subtitle={t('Grooming.Upgrade.HeroBanner.subtitle')}
        image="grooming-upgrade-hero.png"
        light
      />
      <Packages
        section="GroomingTreatments"
        picture="grooming-upgrade-grooming-treatments.png"
        prices={{ PickMixPackage: '£7*', TailoredPackage: '£10*', WellBeingPackage: '*£15' }}
        colour={colours.flavours['off-white'].value}
      />
      <Packages
        section="OtherServices"
        picture="grooming-upgrades-other-services.png"
        prices={{
          HandStripping: 'Small/Medium £15*\nLarge/Giant £25*',
          NailClipping: 'from £10*',
          DemattingServices: 'Targetted de-matting £5*\nGeneral de-matting £10*\n Clip off £10*',
          EssentialsTreatment: '£15*',
        }}
      />
      <BookAppointmentBanner />
    </InfoPage>
  )
}

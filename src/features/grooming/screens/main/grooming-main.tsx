import { InfoPage } from '@/components/info-page/info-page'
import { BookAppointmentBanner } from '@/features/grooming/components/book-appointment-banner'
import { HeroBanner } from '@/features/grooming/components/hero-banner'
import { Services } from '@/features/grooming/components/services'
import { UpgradeBanner } from '@/features/grooming/components/upgrade-banner'
import { useGrooming } from '@/features/grooming/components/use-grooming'

import { AboutTiles } from './subcomponents/about-tiles'
import { CommonQuestions } from './subcomponents/common-questions'
import { GroomingFinder } from './subcomponents/grooming-finder'
import { TrainingAndSaloons } from './subcomponents/training-and-saloons'

/** The first page about the salons. */
export function GroomingMain() {
  const { t } = useGrooming()
  return (
    <InfoPage testID="grooming-main">
      <HeroBanner
        title={t('Grooming.Landing.HeroBanner.title')}
        subtitle={t('Grooming.Landing.HeroBanner.subtitle')}
        image="grooming-main-hero.png"
      />
      <GroomingFinder />
      <Services />
      <UpgradeBanner />
      <AboutTiles />
      <TrainingAndSaloons />
      <BookAppointmentBanner />
      <CommonQuestions />
    </InfoPage>
  )
}

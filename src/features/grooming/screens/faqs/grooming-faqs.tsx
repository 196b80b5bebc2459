import { Heading } from '@/components/info-page/heading'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { BookAppointmentBanner } from '@/features/grooming/components/book-appointment-banner'
import { HeroBanner } from '@/features/grooming/components/hero-banner'
import { useGrooming } from '@/features/grooming/components/use-grooming'

/** The questions of each section, in order. */
const sections = {
  Bookings: ['WhatToExpect', 'HowToBook', 'NeedAppointment', 'ChargeDeposit', 'HowMuch'],
  OurServices: ['WhatsOffered', 'JustBath', 'HowLong'],
  DogsCare: ['WhatTraining', 'CanIStay', 'HowOften', 'DryingCabinets', 'Pregnant', 'Aggressive'],
  General: ['AnythingElse', 'RunningLate', 'Complaint'],
}

export function GroomingFAQs() {
  const { t } = useGrooming()
  return (
    <InfoPage testID="grooming-faqs">
      <HeroBanner
        title={t('Grooming.FAQs.HeroBanner.title')}
        subtitle={t('Grooming.FAQs.HeroBanner.subtitle')}
        image="grooming-faqs-hero.png"
        light
      />
      {Object.entries(sections).map(([section, questions]) => (
        <Band key={section}>
          <Heading>{t(`Grooming.FAQs.${section}.title`)}</Heading>
          <QuestionsAccordion
            accordionData={questions.map((question) => {
              const text = `Grooming.FAQs.${section}.Questions.${question}`
              return { title: t(`${text}.question`), content: { bodyText: t(`${text}.answer`) } }
            })}
          />
        </Band>
      ))}
      <BookAppointmentBanner />
    </InfoPage>
  )
}

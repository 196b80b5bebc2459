import { colours, ContentHeader } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { ContactFooter } from '@/features/pet-insurance/components/contact-footer'
import { TermsAndConditions } from '@/features/pet-insurance/components/terms-and-conditions'
import { insurerLogo } from '@/features/pet-insurance/insurance-picture'
import { questionsOf } from '@/features/pet-insurance/questions-of'
import { useTranslation } from '@/i18n/use-translation'

/** The questions of each section, in order. */
const sections = {
  General: ['whyChoose', 'whyPartner', 'whyDoINeedInsurance', 'whoAmIInsuredWith', 'howMuchWillItCost'],
  MakingAClaim: ['howDoIClaim', 'premiums', 'maximumTimeLimit', 'payMyVet'],
  PolicyTypes: ['petTypes', 'coveredForLifeMeaning', 'essentialPolicy'],
  WhatsIncluded: ['coverageCost', 'whatIsntCovered'],
  InsuringMultiplePets: ['insuringPets', 'multiPetInsurance'],
}

/** Everything that is asked about the insurance. */
export function Faq() {
  const { t } = useTranslation()
  return (
    <InfoPage testID="pet-plan-faq">
      <ContentHeader
        title={t('PetPlan.FaqContent.header')}
        imgUrl={insurerLogo}
        accessibilityLabel={t('PetPlan.petPlanAlt')}
      />
      {Object.entries(sections).map(([section, questions]) => (
        <Band key={section}>
          <Heading>{t(`PetPlan.FaqContent.${section}.title`)}</Heading>
          <QuestionsAccordion
            labelNumbered={false}
            headerStyle={{ backgroundColor: colours.flavours['off-white'].value }}
            accordionData={questionsOf(
              t,
              questions.map((question) => `${section}.${question}`),
            )}
          />
        </Band>
      ))}
      <ContactFooter title={t('PetPlan.FaqContent.footer')} />
      <TermsAndConditions />
    </InfoPage>
  )
}

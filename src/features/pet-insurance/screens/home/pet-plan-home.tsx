import { InfoPage } from '@/components/info-page/info-page'
import { AwardsCarousel } from '@/features/pet-insurance/components/awards-carousel'
import { FAQAccordion } from '@/features/pet-insurance/components/faq-accordion'
import { HeroBanner } from '@/features/pet-insurance/components/hero-banner'
import { IntroText } from '@/features/pet-insurance/components/intro-text'
import { MoreCoverBanners } from '@/features/pet-insurance/components/more-cover-banners'
import { PetplanCover } from '@/features/pet-insurance/components/petplan-cover'
import { FeefoSummary } from '@/features/pet-insurance/components/reviews/feefo-summary'
import { TermsAndConditions } from '@/features/pet-insurance/components/terms-and-conditions'

/** The first page about pet insurance. */
export const PetPlanHome = () => (
  <InfoPage testID="pet-plan-home">
    <HeroBanner />
    <IntroText />
    <MoreCoverBanners />
    <PetplanCover />
    <FAQAccordion />
    <TermsAndConditions />
    <AwardsCarousel title />
    <FeefoSummary />
  </InfoPage>
)

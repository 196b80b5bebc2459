import { InfoPage } from '@/components/info-page/info-page'

import { AwardsCarousel } from '../../components/awards-carousel'
import { FAQAccordion } from '../../components/faq-accordion'
import { HeroBanner } from '../../components/hero-banner'
import { IntroText } from '../../components/intro-text'
import { MoreCoverBanners } from '../../components/more-cover-banners'
import { PetplanCover } from '../../components/petplan-cover'
import { TermsAndConditions } from '../../components/terms-and-conditions'
import { FeefoSummary } from '../../components/reviews/feefo-summary'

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

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, type ComponentType } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { InfoPage } from '@/components/info-page/info-page'
import type { BlockProps } from '@/features/pet-insurance/block'
import { AwardsCarousel } from '@/features/pet-insurance/components/awards-carousel'
import { ExistingPolicyHolder } from '@/features/pet-insurance/components/existing-policy-holder'
import { FAQAccordion } from '@/features/pet-insurance/components/faq-accordion'
import { HeroBanner } from '@/features/pet-insurance/components/hero-banner'
import { IntroText, StampRoom } from '@/features/pet-insurance/components/intro-text'
import { MoreCoverBanners } from '@/features/pet-insurance/components/more-cover-banners'
import { MultiBenefits } from '@/features/pet-insurance/components/multi-benefits'
import { PetplanCoverIcons } from '@/features/pet-insurance/components/petplan-cover-icons'
import { TermsAndConditions } from '@/features/pet-insurance/components/terms-and-conditions'
import { TabbedMultiPetsTable } from '@/features/pet-insurance/components/usp-table/tabbed-multi-pets-table'
import { UspTable } from '@/features/pet-insurance/components/usp-table/usp-table'
import { WhyPetplan } from '@/features/pet-insurance/components/why-petplan'
import type { PetPlanPage, RouteOf } from '@/navigation/routes'

type Block = ComponentType<BlockProps>

const Awards: Block = (props) => <AwardsCarousel {...props} footer />

const forKittensAndPuppies = [
  IntroText,
  WhyPetplan,
  Awards,
  PetplanCoverIcons,
  UspTable,
  MoreCoverBanners,
] satisfies Block[]

/** What each page shows between its hero and its questions. */
const pages: Record<PetPlanPage, Block[]> = {
  MULTI: [
    IntroText,
    MoreCoverBanners,
    PetplanCoverIcons,
    Awards,
    MultiBenefits,
    WhyPetplan,
    TabbedMultiPetsTable,
  ],
  DOG: [StampRoom, WhyPetplan, Awards, PetplanCoverIcons, MoreCoverBanners, UspTable],
  RABBIT: [StampRoom, WhyPetplan, AwardsCarousel, PetplanCoverIcons, MoreCoverBanners, UspTable],
  CAT: [IntroText, WhyPetplan, Awards, PetplanCoverIcons, MoreCoverBanners, UspTable],
  KITTEN: forKittensAndPuppies,
  PUPPY: forKittensAndPuppies,
}

/** Insurance for one kind of pet, or for several pets. */
export function PetPlanDetails({ route }: { route: RouteOf<'PlanDetails'> }) {
  const page = (route.params as typeof route.params | undefined)?.page
  const scrollRef = useRef<ScrollViewInstance>(null)
  useFocusEffect(useCallback(() => scrollRef.current?.scrollTo({ y: 0, animated: true }), []))
  const blocks = (page && pages[page]) || []
  return (
    // One screen serves all pages, and each begins anew.
    <InfoPage key={page} testID="pet-plan-details" ref={scrollRef}>
      <HeroBanner currentPage={page} />
      {blocks.map((Block, index) => (
        <Block key={index} currentPage={page} />
      ))}
      <FAQAccordion currentPage={page} />
      <ExistingPolicyHolder />
      <TermsAndConditions />
    </InfoPage>
  )
}

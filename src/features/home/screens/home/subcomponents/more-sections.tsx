import { MarketingCarousel } from '@/components/marketing-carousel/marketing-carousel'
import { RecommendedProducts } from '@/features/browse/components/recommended-products/recommended-products'
import type { useHomeContent } from '@/features/home/use-home-content'

import { GuestOffers } from './guest-offers'
import { MyNotifications } from './my-notifications/my-notifications'
import { MyVouchersAndOffers } from './my-vouchers-and-offers'
import { Section } from './section'
import { SectionPlaceholder } from './section-placeholder'

type MoreSectionsProps = Pick<
  ReturnType<typeof useHomeContent>,
  'guestOffersContent' | 'marketingCarouselContentData' | 'isLoading'
> & {
  isSignedIn: boolean
  /** Also true while the customer is still being signed in. */
  isCustomer: boolean
}

export function MoreSections(props: MoreSectionsProps) {
  const { isSignedIn, isCustomer, isLoading, guestOffersContent, marketingCarouselContentData } = props
  return (
    <>
      {isSignedIn ? (
        <Section>
          <MyNotifications />
        </Section>
      ) : null}
      {isCustomer && !isSignedIn ? <SectionPlaceholder height={289} /> : null}
      <Section>
        {marketingCarouselContentData || !isLoading ? (
          <MarketingCarousel data={marketingCarouselContentData} short />
        ) : (
          <SectionPlaceholder height={360} />
        )}
      </Section>
      {isSignedIn ? (
        <Section>
          <MyVouchersAndOffers />
        </Section>
      ) : null}
      {!isCustomer && guestOffersContent ? (
        <Section>
          <GuestOffers {...guestOffersContent} />
        </Section>
      ) : null}
      <Section>
        <RecommendedProducts />
      </Section>
    </>
  )
}

import { Boundary } from '@/components/boundary/boundary'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { MarketingCarousel } from '@/components/marketing-carousel/marketing-carousel'
import { RecommendedProducts } from '@/features/browse/components/recommended-products/recommended-products'
import type { useHomeContent } from '@/features/home/use-home-content'

import { GuestOffers } from './guest-offers'
import { MyNotifications } from './my-notifications/my-notifications'
import { MyVouchersAndOffers } from './my-vouchers-and-offers'
import { SectionPlaceholder } from './section-placeholder'

type MoreSectionsProps = Pick<
  ReturnType<typeof useHomeContent>,
  'guestOffersContent' | 'marketingCarouselContentData' | 'isLoading' | 'hasNothing' | 'retry'
> & {
  isSignedIn: boolean
  /** Also true while the customer is still being signed in. */
  isCustomer: boolean
}

export function MoreSections(props: MoreSectionsProps) {
  const { isSignedIn, isCustomer, isLoading, hasNothing, guestOffersContent, marketingCarouselContentData } =
    props
  return (
    <>
      {isSignedIn ? (
        <Boundary>
          <MyNotifications />
        </Boundary>
      ) : null}
      {isCustomer && !isSignedIn ? <SectionPlaceholder height={289} /> : null}
      <Boundary>
        {hasNothing ? (
          <LoadingFailed onRetry={props.retry} />
        ) : marketingCarouselContentData || !isLoading ? (
          <MarketingCarousel data={marketingCarouselContentData} short />
        ) : (
          <SectionPlaceholder height={360} />
        )}
      </Boundary>
      {isSignedIn ? (
        <Boundary>
          <MyVouchersAndOffers />
        </Boundary>
      ) : null}
      {!isCustomer && guestOffersContent ? (
        <Boundary>
          <GuestOffers {...guestOffersContent} />
        </Boundary>
      ) : null}
      <Boundary>
        <RecommendedProducts />
      </Boundary>
    </>
  )
}

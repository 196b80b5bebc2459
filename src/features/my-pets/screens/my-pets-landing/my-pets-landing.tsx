import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { Skeleton } from '@/components/design-system'
import { InfoPage } from '@/components/info-page/info-page'
import { useIsCustomerExpected } from '@/features/customer/use-is-customer-expected'
import { addTexts } from '@/i18n/i18n'
import { myPetsTexts } from '@/i18n/texts/my-pets'

import { MyPetsLandingSignedIn } from './my-pets-landing-signed-in'
import { MyPetsLandingSignedOut } from './my-pets-landing-signed-out'
import { registerBannerSkeleton } from './skeletons'

addTexts(myPetsTexts)

/** The customer's pets and what there is for them; a guest is invited to tell of theirs. */
export function MyPetsLanding() {
  const isSignedIn = useIsSignedIn()
  const isExpected = useIsCustomerExpected()
  const scroller = useRef<ScrollViewInstance>(null)
  useScrollToTop(scroller)
  return (
    <InfoPage testID="my-pets-landing" ref={scroller}>
      <Skeleton isLoading={isExpected} layout={registerBannerSkeleton}>
        {isSignedIn ? <MyPetsLandingSignedIn /> : <MyPetsLandingSignedOut />}
      </Skeleton>
    </InfoPage>
  )
}

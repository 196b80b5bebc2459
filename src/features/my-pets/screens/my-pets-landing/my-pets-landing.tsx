import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { Skeleton } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { InfoPage } from '@/components/info-page/info-page'
import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { selectIsReturning } from '@/features/customer/who-is-here'
import { addTexts } from '@/i18n/i18n'
import { myPetsTexts } from '@/i18n/texts/my-pets'
import { useAppSelector } from '@/store/hooks'

import { MyPetsLandingSignedIn } from './my-pets-landing-signed-in'
import { MyPetsLandingSignedOut } from './my-pets-landing-signed-out'
import { registerBannerSkeleton } from './skeletons'

addTexts(myPetsTexts)

/** The customer's pets and what there is for them; a guest is invited to tell of theirs. */
export function MyPetsLanding() {
  const isSignedIn = useIsSignedIn()
  const isReturning = useAppSelector(selectIsReturning)
  const { isLate, tryAgain } = useLateSignIn()
  const scroller = useRef<ScrollViewInstance>(null)
  useScrollToTop(scroller)
  if (isLate) return <LoadingFailed onRetry={tryAgain} />
  return (
    <InfoPage testID="my-pets-landing" ref={scroller}>
      <Skeleton isLoading={isReturning} layout={registerBannerSkeleton}>
        {isSignedIn ? <MyPetsLandingSignedIn /> : <MyPetsLandingSignedOut />}
      </Skeleton>
    </InfoPage>
  )
}

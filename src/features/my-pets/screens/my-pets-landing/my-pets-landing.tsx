import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { InfoPage } from '@/components/info-page/info-page'
import { addTexts } from '@/i18n/i18n'
import { myPetsTexts } from '@/i18n/texts/my-pets'

import { MyPetsLandingSignedIn } from './my-pets-landing-signed-in'
import { MyPetsLandingSignedOut } from './my-pets-landing-signed-out'

addTexts(myPetsTexts)

/** The customer's pets and what there is for them; a guest is invited to tell of theirs. */
export function MyPetsLanding() {
  const isSignedIn = useIsSignedIn()
  const scroller = useRef<ScrollViewInstance>(null)
  useScrollToTop(scroller)
  return (
    <InfoPage testID="my-pets-landing" ref={scroller}>
      {isSignedIn ? <MyPetsLandingSignedIn /> : <MyPetsLandingSignedOut />}
    </InfoPage>
  )
}

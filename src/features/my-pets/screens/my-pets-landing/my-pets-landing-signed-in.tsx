import type { ReactNode } from 'react'

import { Blocks } from '@/components/boundary/blocks'
import { Skeleton, spacing, View, WelcomeBanner } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { config, isOn } from '@/platform/config'

import { CharityLifelineCard } from './cards/charity-lifeline-card'
import { CopyTile } from './cards/copy-tile'
import { HealthPlanCard } from './cards/health-plan-card'
import { MicrochipCard } from './cards/microchip-card'
import { SupportCard } from './cards/support-card'
import { registerBannerSkeleton } from './skeletons'
import { useMyPetsLanding } from './use-my-pets-landing'
import { usePetsAreaWelcomeBanner } from './use-pets-area-welcome-banner'

type SlotProps = { isLoading: boolean; children: ReactNode }

/** Takes no room when there is nothing to show. */
const Slot = ({ isLoading, children }: SlotProps) =>
  isLoading || children ? (
    <Skeleton isLoading={isLoading} layout={registerBannerSkeleton}>
      {children}
    </Skeleton>
  ) : null

/** The customer's pets, and what there is for them. */
export function MyPetsLandingSignedIn() {
  const landing = useMyPetsLanding()
  const { insuranceContent, subscriptionContent } = landing
  const { welcomeBannerContent: welcome, currentPet, ...banner } = usePetsAreaWelcomeBanner()
  return (
    <View testID="my-pets-landing-signed-in">
      <Slot isLoading={banner.isLoading}>
        {welcome ? (
          <WelcomeBanner
            button={{ title: welcome.button?.title ?? '' }}
            image={welcome.image}
            bodyText={welcome.bodyText}
            subHeading={welcome.subHeading}
            carouselItems={banner.carouselItems}
            onPress={banner.onWelcomeBannerButtonPress}
            onCarouselIndexChange={banner.setCurrentIndex}
          />
        ) : banner.hasFailed ? (
          <LoadingFailed onRetry={banner.reload} />
        ) : null}
      </Slot>
      <View
        column="page"
        paddingHorizontal="lg"
        paddingTop={welcome ? 'zero' : 'xxl'}
        style={{ gap: spacing.xxl }}
      >
        <Blocks>
          {currentPet && isOn(config.SHOW_MICROCHIP) ? (
            // The number of one pet isn't left open for the next.
            <MicrochipCard key={currentPet.globalPetId} pet={currentPet} />
          ) : null}
          <Slot isLoading={landing.isLoadingInsuranceSupportBanner}>
            {insuranceContent ? (
              <CopyTile
                copy={insuranceContent}
                variant="large image"
                theme="Primary"
                imageSize={148}
                destination="insurance"
                onPress={landing.onInsuranceBannerButtonPress}
                testID="insurance-banner"
              />
            ) : null}
          </Slot>
          <Slot isLoading={landing.isLoadingSubscriptionBanner}>
            {subscriptionContent ? (
              <CopyTile
                copy={subscriptionContent}
                variant="guitar pick"
                theme="Subscription"
                // Leaves room for the icon.
                imageSize={112}
                bottomIcon="Tidewell"
                destination="subscription"
                onPress={landing.onSubscriptionBannerButtonPress}
                testID="subscription-banner"
              />
            ) : null}
          </Slot>
          <HealthPlanCard />
          <CharityLifelineCard />
          <SupportCard />
        </Blocks>
      </View>
    </View>
  )
}

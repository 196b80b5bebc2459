import { Button, colours, Image, Skeleton, Text } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'

import { registerBannerSkeleton } from './skeletons'
import { useMyPetsLanding } from './use-my-pets-landing'

/** Invites a guest to tell of their pets. */
export function MyPetsLandingSignedOut() {
  const landing = useMyPetsLanding()
  const { registerBannerContent: copy, isLoadingRegisterBanner } = landing
  // The page has nothing else.
  if (!copy && landing.hasRegisterBannerFailed)
    return <LoadingFailed onRetry={landing.reloadRegisterBanner} />
  return (
    <Skeleton isLoading={isLoadingRegisterBanner} layout={registerBannerSkeleton}>
      <Band centred gap={16} colour={colours.flavours['off-white'].value} testID="my-pets-landing-signed-out">
        {copy ? (
          <>
            <Image
              source={{ uri: copy.image.url }}
              alt={copy.image.altText}
              contentFit="contain"
              testID="register-banner-image"
              style={{ width: 210, height: 210 }}
            />
            <Heading textAlign="center">{copy.title}</Heading>
            <Text textAlign="center" style={{ maxWidth: 400 }}>
              {copy.body}
            </Text>
            <Button
              label={copy.button.label}
              fullWidth={false}
              onPress={landing.onRegisterBannerButtonPress}
            />
          </>
        ) : null}
      </Band>
    </Skeleton>
  )
}

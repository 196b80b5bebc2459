import { Blocks } from '@/components/boundary/blocks'
import { colours, Text, VideoPlayer, View } from '@/components/design-system'
import { MarketingCarousel } from '@/components/marketing-carousel/marketing-carousel'
import { BestSellers } from '@/features/browse/components/best-sellers/best-sellers'

import type { BrandPageData } from '../hooks/use-brand'
import { BrandBannerItem } from '../subcomponents/brand-banner-item'
import { BrandFeatures } from '../subcomponents/brand-features'
import { BrandReviewCarousel } from '../subcomponents/brand-review-carousel'
import { BrandsBanner } from '../subcomponents/brands-banner'
import { PetSection } from '../subcomponents/pet-section'
import { PromotionalSection } from '../subcomponents/promotional-section'
import { UspSection } from '../subcomponents/usp-section'

type PremiumTemplateProps = Pick<
  BrandPageData,
  | 'petMenu'
  | 'encodedEntity'
  | 'brandHeaderBanner'
  | 'brandDetailsData'
  | 'moreInfoMarketingCarousel'
  | 'tidewellBanner'
  | 'shopByBlock'
  | 'endorsements'
  | 'extendedShopByBlock'
  | 'furtherBrandDetails'
  | 'brandVideo'
>

export const PremiumTemplate = ({
  petMenu,
  encodedEntity,
  brandHeaderBanner,
  brandDetailsData,
  moreInfoMarketingCarousel,
  tidewellBanner,
  shopByBlock,
  endorsements,
  extendedShopByBlock,
  furtherBrandDetails,
  brandVideo,
}: PremiumTemplateProps) => (
  <View testID="premium-template-container">
    <Blocks>
      <BrandsBanner brandHeaderBanner={brandHeaderBanner} />
      <PetSection
        petMenu={petMenu}
        title={shopByBlock?.title}
        description={shopByBlock?.descriptionPortableText}
      />
      <UspSection {...brandDetailsData} />
      {endorsements ? (
        <BrandReviewCarousel
          image={endorsements.image}
          endorsementItems={endorsements.endorsementItems ?? []}
        />
      ) : null}
      {encodedEntity ? (
        // The curve of the next section reaches up into this one.
        <View paddingTop="mega" paddingBottom={72}>
          <BestSellers encodedEntity={encodedEntity} encodedType="brand" useSearchResults={false} showCta />
        </View>
      ) : null}
      {extendedShopByBlock ? (
        <PromotionalSection {...extendedShopByBlock} categories={extendedShopByBlock.categories ?? []} />
      ) : null}
      {moreInfoMarketingCarousel ? (
        <MarketingCarousel data={moreInfoMarketingCarousel} title={moreInfoMarketingCarousel.header} />
      ) : null}
      {furtherBrandDetails ? <BrandFeatures {...furtherBrandDetails} /> : null}
      {brandVideo ? (
        <View column="page" marginTop="mega" padding="lg" gap="lg" testID="brand-video-container">
          <Text type="brand" variant="heading_2" accessibilityRole="header">
            {brandVideo.title}
          </Text>
          <VideoPlayer
            thumbnailUrl={brandVideo.previewImage?.url ?? ''}
            thumbnailTitle={brandVideo.caption ?? ''}
            source={brandVideo.video?.url ?? ''}
            height={193}
          />
          <Text>{brandVideo.caption}</Text>
        </View>
      ) : null}
      {tidewellBanner ? (
        <View column="page" padding="lg" marginTop="jumbo">
          <BrandBannerItem
            banner={tidewellBanner}
            backgroundImage={tidewellBanner.mobileBackgroundImage}
            topSectionColour={colours.subscription.base.value}
          />
        </View>
      ) : null}
    </Blocks>
  </View>
)

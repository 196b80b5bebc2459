import { Blocks } from '@/components/boundary/blocks'
import { colours, MessageTile, Switcher, Text, Usp, View } from '@/components/design-system'
import { BestSellers } from '@/features/browse/components/best-sellers/best-sellers'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'

import type { BrandPageData } from '../hooks/use-brand'
import { BrandBannerItem } from '../subcomponents/brand-banner-item'
import { BrandsBanner } from '../subcomponents/brands-banner'
import { PetSection } from '../subcomponents/pet-section'

type BasicTemplateProps = Pick<
  BrandPageData,
  | 'petMenu'
  | 'encodedEntity'
  | 'brandHeaderBanner'
  | 'brandDetailsData'
  | 'moreInfoBannerBlock'
  | 'tidewellBanner'
  | 'shopByBlock'
  | 'nutritionalAdviceBanners'
>

export function BasicTemplate({
  petMenu,
  encodedEntity,
  brandHeaderBanner,
  brandDetailsData: { title, usps },
  moreInfoBannerBlock,
  tidewellBanner,
  shopByBlock,
  nutritionalAdviceBanners = [],
}: BasicTemplateProps) {
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  return (
    <View bgColor={colours.neutral.white.value} testID="standard-template-container">
      <Blocks>
        <BrandsBanner brandHeaderBanner={brandHeaderBanner} />
        <PetSection
          petMenu={petMenu}
          title={shopByBlock?.title}
          description={shopByBlock?.descriptionPortableText}
        />
        <View column="page" paddingHorizontal="lg" paddingVertical="mega" gap="mega">
          <Text bold type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          {usps.map((row) => (
            <Switcher key={row[0]?.heading} breakpoint={0} spacing="lg">
              {row.map((usp) => (
                <Usp key={usp.heading} {...usp} />
              ))}
            </Switcher>
          ))}
          {moreInfoBannerBlock ? (
            <BrandBannerItem
              banner={moreInfoBannerBlock}
              backgroundImage={moreInfoBannerBlock.mobileBackgroundImage}
              topSectionColour={colours.brand.dark.value}
            />
          ) : null}
        </View>
        {encodedEntity ? (
          <BestSellers encodedEntity={encodedEntity} encodedType="brand" useSearchResults={false} showCta />
        ) : null}
        <View column="page" paddingHorizontal="lg" paddingVertical="mega" gap="xxl">
          {nutritionalAdviceBanners.map((banner) => (
            <MessageTile
              key={banner.title}
              title={banner.title ?? ''}
              subTitle={banner.description ?? ''}
              buttonText={banner.primaryCtaButtonText ?? ''}
              imageUrl={banner.mobileBackgroundImage?.url}
              imageSize={180}
              variant="pawprint"
              theme={banner.contentName === 'dog-nutrition' ? 'Tertiary' : 'Primary'}
              hideClose
              isFullWidth
              onPress={() => handleDestinationWithOptions(banner.primaryCtaPath)}
            />
          ))}
          {tidewellBanner ? (
            <BrandBannerItem
              banner={tidewellBanner}
              backgroundImage={tidewellBanner.desktopBackgroundImage}
              topSectionColour={colours.subscription.base.value}
            />
          ) : null}
        </View>
      </Blocks>
    </View>
  )
}

import { ScrollView, useWindowDimensions } from 'react-native'

import { Blocks } from '@/components/boundary/blocks'
import { Boundary } from '@/components/boundary/boundary'
import {
  colours,
  ProgressCarousel,
  ScrollableAvatarMenu,
  Skeleton,
  Text,
  View,
} from '@/components/design-system'
import { MarketingCarousel } from '@/components/marketing-carousel/marketing-carousel'
import { BestSellers } from '@/features/browse/components/best-sellers/best-sellers'
import { OfferCardBlock } from '@/features/content/components/blocks/offer-card-block'
import type { RouteOf } from '@/navigation/routes'

import { useCategory } from './hooks/use-category'
import { useTitle } from './hooks/use-title'
import { categorySkeletonLayout } from './skeleton-layout'
import { CategoryHeader } from './subcomponents/category-header'
import { MainBannerCarousel } from './subcomponents/main-banner-carousel/main-banner-carousel'
import { WhatsOnOffer } from './subcomponents/whats-on-offer'

const mostOffers = 10
const widestOffer = 340

/** The page of one product category. All of it but the title is written by the editors. */
export function Category({ route }: { route: RouteOf<'Category'> }) {
  const { width } = useWindowDimensions()
  const { title, isNamed } = useTitle(route.params)
  const { isLoading, encodedEntity, categoryDepth, ...page } = useCategory(route.params.slug)
  const isDepartment = categoryDepth === 1
  return (
    <Skeleton isLoading={isLoading} layout={categorySkeletonLayout} containerStyle={{ flex: 1 }}>
      <ScrollView style={{ backgroundColor: colours.neutral.white.value }} testID="category-screen">
        <Blocks>
          <CategoryHeader
            title={title}
            isNamed={isNamed}
            tabItems={page.tabItems}
            selectedTab={page.selectedTab}
            onTabPress={page.onTabPress}
            categories={page.categoryCarouselItems}
          />
          {page.bannerCarouselItems ? (
            <MainBannerCarousel
              bannerProps={page.bannerCarouselItems}
              bannerHeight={500}
              testID="banner-carousel"
            />
          ) : null}
          <View marginTop="mega">
            <BestSellers
              title={page.bestSellersTitle}
              encodedEntity={encodedEntity}
              encodedType={isDepartment ? 'category' : 'Category'}
              useSearchResults={!isDepartment}
            />
          </View>
          <MarketingCarousel data={page.marketingCarouselData} short />
          {page.whatsOnOfferBlock ? <WhatsOnOffer block={page.whatsOnOfferBlock} /> : null}
          {page.offerCarouselItems ? (
            <View paddingBottom="mega">
              <ProgressCarousel
                testID="current-offers-carousel"
                items={page.offerCarouselItems}
                limit={mostOffers}
                fixedWidth={Math.min(0.9 * width, widestOffer)}
                renderItem={({ item }) => (
                  <Boundary>
                    <OfferCardBlock data={item} />
                  </Boundary>
                )}
              />
            </View>
          ) : null}
          {page.brandCarouselItems ? (
            <View paddingVertical="mega" bgColor={colours.flavours['off-white'].value} gap="xl">
              <Text type="brand" variant="subheading" textAlign="center" accessibilityRole="header">
                {page.t('CategoryScreen.brandsYouWillLove')}
              </Text>
              <ScrollableAvatarMenu
                centred
                items={page.brandCarouselItems}
                testID="category-brand-carousel"
              />
            </View>
          ) : null}
        </Blocks>
      </ScrollView>
    </Skeleton>
  )
}

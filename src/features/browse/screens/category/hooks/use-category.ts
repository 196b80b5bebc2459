import { useState } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { colours } from '@/components/design-system'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'
import { useShopAddress } from '@/features/browse/use-shop-address'
import {
  useGetBannerCarouselContentQuery,
  useGetBrandCarouselContentQuery,
  useGetCategoryFooterCarouselQuery,
  useGetMarketingCarouselContentQuery,
  useGetMoreToExploreContentQuery,
  useGetOfferCarouselContentQuery,
  useGetSiteNavigationCategoriesQuery,
  useGetWhatsOnOfferCardsQuery,
} from '@/features/content/content-api'
import { useTranslation } from '@/i18n/use-translation'

import { readSlug, startCase } from '../entity'
import { generateTabItems } from '../tab-items'

const labelColor = colours.neutral.black.value

export const useCategory = (slug: string) => {
  const { t } = useTranslation()
  const isSignedIn = useIsSignedIn()
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  const addressOf = useShopAddress()
  const { entity, encodedEntity, categoryDepth } = readSlug(slug)
  const [pressedTab, setPressedTab] = useState('topCategories')

  const brands = useGetBrandCarouselContentQuery(encodedEntity)
  const banners = useGetBannerCarouselContentQuery(encodedEntity)
  const moreToExplore = useGetMoreToExploreContentQuery(encodedEntity)
  const footer = useGetCategoryFooterCarouselQuery(encodedEntity)
  const offers = useGetOfferCarouselContentQuery(encodeURI(startCase(entity)))
  const navigation = useGetSiteNavigationCategoriesQuery(encodedEntity)
  const whatsOn = useGetWhatsOnOfferCardsQuery(encodedEntity)
  const marketing = useGetMarketingCarouselContentQuery(entity)

  const { topCategories = [], categories = [], offersPage } = navigation.data?.items ?? {}
  const selectedTab = topCategories.length > 0 ? pressedTab : 'categories'
  const brandItems = brands.data?.brandCarouselBlocks?.[0]?.items

  return {
    t,
    encodedEntity,
    categoryDepth,
    // Without a tile on any tab there is nothing to choose.
    tabItems: topCategories.length + categories.length > 0 ? generateTabItems(t, navigation.data) : [],
    selectedTab,
    onTabPress: (id: string) => {
      if (id === 'topCategories' || id === 'categories') setPressedTab(id)
      else handleDestinationWithOptions(offersPage?.uri)
    },
    categoryCarouselItems: (selectedTab === 'topCategories' ? topCategories : categories).map(
      ({ name, image, uri }) => ({
        label: name,
        imageUri: image,
        labelColor,
        avatarItemBackgroundColor: colours.flavours.beige.value,
        avatarItemHref: addressOf(uri, name),
        avatarItemOnPress: () => handleDestinationWithOptions(uri, { categoryTitle: name }),
      }),
    ),
    bannerCarouselItems: banners.data?.bannerCarouselBlocks?.[0]?.bannerCarouselItems?.filter(
      ({ mobileBackgroundImage }) => mobileBackgroundImage,
    ),
    bestSellersTitle: t(
      isSignedIn ? 'RecommendedProducts.signedInTitle' : 'RecommendedProducts.signedOutTitle',
    ),
    marketingCarouselData: marketing.data?.marketingCarouselBlocks?.[0],
    whatsOnOfferBlock: whatsOn.data?.imageCardBlocks?.[0],
    offerCarouselItems: offers.data?.offerBannerCarouselBlocks?.[0]?.items,
    brandCarouselItems: brandItems?.map(({ brandName, brandLogo, navigationLocation }) => ({
      label: brandName,
      imageUri: brandLogo?.url ?? '',
      labelColor,
      avatarItemBackgroundColor: colours.neutral.white.value,
      avatarItemHref: addressOf(navigationLocation),
      avatarItemOnPress: () => handleDestinationWithOptions(navigationLocation),
    })),
    isLoading: [brands, banners, moreToExplore, footer, offers, navigation, whatsOn, marketing].some(
      (request) => request.isLoading,
    ),
  }
}

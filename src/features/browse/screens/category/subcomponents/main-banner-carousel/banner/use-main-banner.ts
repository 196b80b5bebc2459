import { useWindowDimensions } from 'react-native'

import type { BannerCarouselItem } from '@/api/contract/content'
import { columnWidths, getTheme } from '@/components/design-system'
import { useCMSNavigation } from '@/features/content/components/blocks/use-cms-navigation'

import { placeBackground } from './place-background'

const listing = (path = '', buttonText = '') => ({
  destinationType: 'plp',
  path,
  buttonText,
  queryParameter: '',
})

export const useMainBanner = (banner: BannerCarouselItem) => {
  const width = Math.min(useWindowDimensions().width, columnWidths.shop)
  const primary = useCMSNavigation(listing(banner.primaryCtaPath, banner.primaryCtaButtonText))
  const secondary = useCMSNavigation(listing(banner.secondaryCtaPath, banner.secondaryCtaButtonText))
  const { brandTheme = 'tovenwick', themeVariant = 'dark' } = banner
  return {
    handlePrimaryCtaPress: primary.handleNavigation,
    handleSecondaryCtaPress: secondary.handleNavigation,
    bannerThemeObject: getTheme(brandTheme, themeVariant),
    ...placeBackground(banner.mobileBackgroundImage ?? {}, banner.mobileBackgroundImageFocalPoint, width),
  }
}

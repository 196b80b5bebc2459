import { useRef } from 'react'

import type { BannerCarouselItem } from '@/api/contract/content'
import { View } from '@/components/design-system'
import type { CarouselHandle } from '@/components/design-system'

import { ContextCarousel } from './context-carousel'
import { ContextCarouselDots } from './context-carousel-dots'
import { MainBannerContextProvider } from './main-banner-context'

type MainBannerCarouselProps = { bannerProps: BannerCarouselItem[]; bannerHeight: number; testID?: string }

/** The editors' banners, one at a time across the whole width. They move on by themselves. */
export function MainBannerCarousel({ bannerProps, bannerHeight, testID }: MainBannerCarouselProps) {
  const carousel = useRef<CarouselHandle>(null)
  if (bannerProps.length === 0) return null
  return (
    <View testID={testID}>
      <MainBannerContextProvider>
        <ContextCarousel ref={carousel} bannerProps={bannerProps} bannerHeight={bannerHeight} />
        <ContextCarouselDots
          itemsLength={bannerProps.length}
          onDotPress={(index) => carousel.current?.scrollTo({ index })}
        />
      </MainBannerContextProvider>
    </View>
  )
}

import { use, type Ref } from 'react'
import { useWindowDimensions } from 'react-native'

import type { BannerCarouselItem } from '@/api/contract/content'
import { Carousel, columnWidths, type CarouselHandle } from '@/components/design-system'

import { MainBanner } from './banner/main-banner'
import { MainBannerContext } from './main-banner-context'

type ContextCarouselProps = {
  bannerProps: BannerCarouselItem[]
  bannerHeight: number
  isPaused: boolean
  ref: Ref<CarouselHandle>
}

export function ContextCarousel({ bannerProps, bannerHeight, isPaused, ref }: ContextCarouselProps) {
  const width = Math.min(useWindowDimensions().width, columnWidths.shop)
  const { setCurrentIndex } = use(MainBannerContext)
  const count = bannerProps.length
  return (
    <Carousel
      ref={ref}
      data={bannerProps}
      width={width}
      height={bannerHeight}
      loop
      autoPlay={!isPaused}
      autoPlayInterval={6000}
      scrollAnimationDuration={500}
      onProgressChange={(_, progress) => setCurrentIndex?.(((Math.round(progress) % count) + count) % count)}
      renderItem={({ item }) => <MainBanner {...item} />}
    />
  )
}

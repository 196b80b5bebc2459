import { useRef } from 'react'

import { Banner, type BannerProps } from '../banner/banner'
import { CarouselProgressDots } from '../carousel-progress-dots/carousel-progress-dots'
import { Carousel } from '../carousel/carousel'
import { useCarouselIndex } from '../carousel/hooks/use-carousel-index'
import type { CarouselHandle } from '../carousel/types'
import { View } from '../view/view'
import { useMaxBannerHeight } from './hooks/use-max-banner-height'

export type BannerCarouselProps = {
  bannersProps: BannerProps[]
  bannerWidth: number
  /** The height to start with; a higher banner stretches the carousel. */
  bannerHeight: number
  testID?: string
}

/** Banners to swipe through, with dots over their lower edge. */
export function BannerCarousel({ bannersProps, bannerWidth, bannerHeight, testID }: BannerCarouselProps) {
  const carousel = useRef<CarouselHandle>(null)
  const { currentIndex, updateCurrentIndex } = useCarouselIndex()
  const { maxBannerHeight, updateMaxBannerHeight } = useMaxBannerHeight(bannerHeight)
  return (
    <View height={maxBannerHeight} testID={testID}>
      <Carousel
        ref={carousel}
        data={bannersProps}
        width={bannerWidth}
        height={maxBannerHeight}
        onProgressChange={(_, progress) => updateCurrentIndex(progress)}
        renderItem={({ item }) => (
          <View height={maxBannerHeight} marginHorizontal="xxs" justifyContent="flex-end">
            <Banner
              {...item}
              onLayout={({ nativeEvent }) => updateMaxBannerHeight(nativeEvent.layout.height)}
              progressDotsHeight={30}
              tallHeightToken={507}
            />
          </View>
        )}
      />
      <CarouselProgressDots
        itemsLength={bannersProps.length}
        selectedItem={currentIndex}
        onDotPress={(index) => carousel.current?.scrollTo({ index })}
        containerStyle={{ position: 'absolute', bottom: 4, width: '100%', zIndex: 10 }}
      />
    </View>
  )
}

import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'

import type { BannerCarouselItem } from '@/api/contract/content'
import { colours, IconButton, useReducedMotion, View, type CarouselHandle } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { ContextCarousel } from './context-carousel'
import { ContextCarouselDots } from './context-carousel-dots'
import { MainBannerContextProvider } from './main-banner-context'

type MainBannerCarouselProps = { bannerProps: BannerCarouselItem[]; bannerHeight: number; testID?: string }

/** The editors' banners, one at a time across the shop's column. They move on by themselves. */
export function MainBannerCarousel({ bannerProps, bannerHeight, testID }: MainBannerCarouselProps) {
  const { t } = useTranslation()
  const carousel = useRef<CarouselHandle>(null)
  const [isPaused, setIsPaused] = useState(false)
  const isStill = useReducedMotion() || bannerProps.length < 2
  if (bannerProps.length === 0) return null
  return (
    <View bgColor={colours.flavours['off-white'].value}>
      <View column="shop" overflow="hidden" testID={testID}>
        <MainBannerContextProvider>
          <ContextCarousel
            ref={carousel}
            bannerProps={bannerProps}
            bannerHeight={bannerHeight}
            isPaused={isPaused}
          />
          <ContextCarouselDots
            itemsLength={bannerProps.length}
            onDotPress={(index) => carousel.current?.scrollTo({ index })}
          />
          {isStill ? null : (
            <IconButton
              size="small"
              variant="filled"
              iconName={isPaused ? 'PlayOutline' : 'PauseOutline'}
              accessibilityLabel={t(isPaused ? 'CategoryScreen.A11y.play' : 'CategoryScreen.A11y.pause')}
              onPress={() => setIsPaused(!isPaused)}
              style={styles.pause}
            />
          )}
        </MainBannerContextProvider>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ pause: { position: 'absolute', right: 12, bottom: 10, zIndex: 1 } })

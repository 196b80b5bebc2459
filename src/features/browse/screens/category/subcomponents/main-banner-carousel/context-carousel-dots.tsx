import { use } from 'react'
import { StyleSheet } from 'react-native'

import { CarouselProgressDots } from '@/components/design-system'

import { MainBannerContext } from './main-banner-context'

type ContextCarouselDotsProps = { itemsLength: number; onDotPress: (index: number) => void }

export const ContextCarouselDots = (props: ContextCarouselDotsProps) => (
  <CarouselProgressDots
    {...props}
    selectedItem={use(MainBannerContext).currentIndex}
    containerStyle={styles.overBanner}
  />
)

const styles = StyleSheet.create({
  overBanner: { position: 'absolute', bottom: 0, width: '100%', zIndex: 1 },
})

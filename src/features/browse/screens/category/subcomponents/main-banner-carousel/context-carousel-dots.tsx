import { use } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'

import { CarouselProgressDots, columnWidths } from '@/components/design-system'

import { MainBannerContext } from './main-banner-context'

type ContextCarouselDotsProps = { itemsLength: number; onDotPress: (index: number) => void }

export function ContextCarouselDots(props: ContextCarouselDotsProps) {
  // In a large window the banner's picture reaches down to its edge, and the dots stand below it.
  const isWide = useWindowDimensions().width > columnWidths.form
  return (
    <CarouselProgressDots
      {...props}
      selectedItem={use(MainBannerContext).currentIndex}
      containerStyle={isWide ? styles.belowBanner : styles.overBanner}
    />
  )
}

const styles = StyleSheet.create({
  belowBanner: { paddingTop: 20 },
  overBanner: { position: 'absolute', bottom: 0, width: '100%', zIndex: 1 },
})

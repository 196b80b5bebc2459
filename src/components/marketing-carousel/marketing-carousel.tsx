import { useWindowDimensions } from 'react-native'

import type { MarketingCarouselBlock } from '@/api/contract/content'
import { colours, ProgressCarousel, Text, View } from '@/components/design-system'

import { useMarketingCarousel } from './use-marketing-carousel'

type MarketingCarouselProps = {
  data: MarketingCarouselBlock | undefined
  title?: string | undefined
  /** Draws the tiles low and wide; else they are tall. */
  short?: boolean
}

const mostTiles = 10
const widestTile = 420

/** What the editors want to show of a page's subject: tiles to swipe through. */
export function MarketingCarousel({ data, title, short }: MarketingCarouselProps) {
  const { width } = useWindowDimensions()
  const { t, marketingCarouselContentData, renderItem } = useMarketingCarousel(data, short)
  if (marketingCarouselContentData.length === 0) return null
  return (
    <View paddingBottom="jumbo" bgColor={colours.neutral.white.value} testID="marketing-carousel">
      <View column="shop" paddingTop="mega" paddingBottom="xxl" paddingHorizontal="lg">
        <Text type="brand" variant="heading_3" accessibilityRole="header">
          {title ?? t('Home.exploreMoreTitle')}
        </Text>
      </View>
      <ProgressCarousel
        testID="marketing-comms-carousel"
        items={marketingCarouselContentData}
        renderItem={renderItem}
        limit={mostTiles}
        fixedWidth={Math.min(0.9 * width, widestTile)}
      />
    </View>
  )
}

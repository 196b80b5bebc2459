/*
 * Merges the three kinds of marketing tile into one list sorted by `sortIndex`, and supplies the
 * function that draws a single tile. The two belong together: `renderItem` takes the items of that
 * list and picks a component by their `contentType`. Without data the list is empty.
 */
import type { ComponentType } from 'react'

import type { MarketingCarouselBlock, MarketingCarouselItem } from '@/api/contract/content'
import { ImageHeaderMarketingBlock } from '@/features/content/components/marketing-tiles/image-header-marketing-block'
import { ImageOnlyMarketingBlock } from '@/features/content/components/marketing-tiles/image-only-marketing-block'
import { TextHeaderMarketingBlock } from '@/features/content/components/marketing-tiles/text-header-marketing-block'
import type { MarketingBlockProps } from '@/features/content/components/marketing-tiles/tile-frame'
import { useTranslation } from '@/i18n/use-translation'

import { Boundary } from '../boundary/boundary'

const blocks = new Map<string, ComponentType<MarketingBlockProps>>([
  ['ImageOnlyMarketingCarouselItem', ImageOnlyMarketingBlock],
  ['ImageHeaderMarketingCarouselItem', ImageHeaderMarketingBlock],
  ['TextHeaderMarketingCarouselItem', TextHeaderMarketingBlock],
])

/** The tiles of all kinds in the order that the editors gave them. */
export const useMarketingCarousel = (data?: MarketingCarouselBlock, short = true) => {
  const { t } = useTranslation()
  const { textHeaderItems = [], imageHeaderItems = [], imageOnlyItems = [] } = data ?? {}
  // The spread makes a new array, so sorting in place leaves the arrays in `data` as they were.
  // Tiles with an equal `sortIndex` stay in this order: text header, image header, image only.
  const marketingCarouselContentData = [...textHeaderItems, ...imageHeaderItems, ...imageOnlyItems].sort(
    (one, other) => one.sortIndex - other.sortIndex,
  )
  const renderItem = ({ item }: { item: MarketingCarouselItem }) => {
    const Block = blocks.get(item.contentType)
    // A `contentType` that the map lacks draws nothing, though its item still counts in the list.
    return Block ? (
      <Boundary>
        <Block data={item} short={short} />
      </Boundary>
    ) : null
  }
  return { t, marketingCarouselContentData, renderItem }
}

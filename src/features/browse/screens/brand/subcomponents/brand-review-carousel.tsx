import { StyleSheet, useWindowDimensions } from 'react-native'

import type { ContentImage } from '@/api/contract/content'
import tearDropQuote from '@/assets/images/tear-drop-quote.svg'
import tearDrop from '@/assets/images/tear-drop.svg'
import { columnOf, Image, ProgressCarousel, View } from '@/components/design-system'

import { useBrandReviewCarousel, type Endorsement } from './use-brand-review-carousel'

type BrandReviewCarouselProps = { image: ContentImage | undefined; endorsementItems: Endorsement[] }

const widestReview = 360

/** What customers say of a brand. */
export function BrandReviewCarousel({ image, endorsementItems }: BrandReviewCarouselProps) {
  const { width } = useWindowDimensions()
  const { renderBrandReviewItem } = useBrandReviewCarousel()
  return (
    <View paddingVertical="xxl" testID="brand-review-section">
      <View center>
        <Image source={tearDrop} contentFit="contain" style={styles.drop} />
        <Image
          source={{ uri: image?.url }}
          alt={image?.altText}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <View style={columnOf('shop')}>
        <Image source={tearDropQuote} contentFit="contain" style={styles.quote} />
      </View>
      <ProgressCarousel
        items={endorsementItems}
        peepSize={20}
        fixedWidth={width < widestReview ? undefined : widestReview}
        renderItem={renderBrandReviewItem}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  drop: { width: 300, height: 300 },
  picture: { position: 'absolute', width: 200, height: 200 },
  quote: { width: 45, height: 45, marginLeft: 12, marginVertical: 12 },
})

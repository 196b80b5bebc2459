import { StyleSheet } from 'react-native'

import type { BrandBannerBlock, ContentImage } from '@/api/contract/content'
import { Button, colours, Image, RoundedView, spacing, Text, View } from '@/components/design-system'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'

type BrandBannerItemProps = {
  banner: BrandBannerBlock
  backgroundImage: ContentImage | undefined
  topSectionColour: string
}

const white = colours.neutral.white.value

export function BrandBannerItem({ banner, backgroundImage, topSectionColour }: BrandBannerItemProps) {
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  return (
    <View style={[styles.card, { backgroundColor: topSectionColour }]} testID="brand-banner-item-container">
      <View style={styles.words}>
        <Text type="brand" variant="heading_3" color={white} accessibilityRole="header">
          {banner.title}
        </Text>
        <Text variant="subheading" medium color={white}>
          {banner.description}
        </Text>
        <Button
          size="small"
          theme="white"
          fullWidth={false}
          label={banner.primaryCtaButtonText ?? ''}
          onPress={() => handleDestinationWithOptions(banner.primaryCtaPath)}
          style={{ alignSelf: 'flex-start' }}
        />
      </View>
      <RoundedView
        curvePosition="top"
        innerContainerStyle={styles.band}
        style={{ backgroundColor: colours.flavours['off-white'].value }}
      >
        {backgroundImage?.url ? (
          <Image
            source={{ uri: backgroundImage.url }}
            alt={backgroundImage.altText}
            contentFit="contain"
            style={styles.picture}
            testID="brand-banner-item-image"
          />
        ) : null}
      </RoundedView>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { minHeight: 440, justifyContent: 'space-between', overflow: 'hidden', borderRadius: 8 },
  words: { gap: spacing.md, padding: 24, paddingBottom: 72 },
  band: { height: 140, paddingTop: 0 },
  picture: { width: '100%', height: 200, marginTop: -100 },
})

import { ScrollView, StyleSheet } from 'react-native'

import type { ContentImage } from '@/api/contract/content'
import { colours, Image, ImageTile, RoundedView, spacing, Text, View } from '@/components/design-system'

import { PetSection } from './pet-section'
import { usePromotionalSection, type PromotionalCategories } from './use-promotional-section'

type PromotionalSectionProps = {
  title?: string
  description?: string
  brandImage?: ContentImage
  categories: PromotionalCategories
}

const warmGrey = colours.flavours['warm-grey'].value

/** A brand's products, one of its categories at a time. */
export function PromotionalSection({ title, description, brandImage, categories }: PromotionalSectionProps) {
  const { t, selectedTile, onTilePress, petCarouselItems } = usePromotionalSection(categories)
  return (
    <View testID="promotional-section">
      <RoundedView
        curvePosition="top"
        containerStyle={styles.band}
        innerContainerStyle={{ paddingTop: 0 }}
        style={{ backgroundColor: warmGrey }}
      >
        <Image
          source={{ uri: brandImage?.url }}
          alt={brandImage?.altText}
          contentFit="contain"
          style={styles.picture}
        />
      </RoundedView>
      <View centerH padding="lg" bgColor={warmGrey} gap="md">
        <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
        <Text textAlign="center">{description}</Text>
      </View>
      {categories.length > 1 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          accessibilityRole="tablist"
          style={{ backgroundColor: warmGrey }}
          contentContainerStyle={styles.tiles}
        >
          {categories.map((category, index) => (
            <ImageTile
              key={category.title}
              role="tab"
              label={category.title}
              imageUrl={category.image?.url}
              selected={index === selectedTile}
              accessiblityLabel={category.title}
              accessiblityHint={t('Brand.PromotionalSection.a11y.tileLabel', { title: category.title })}
              onPress={() => onTilePress(index)}
            />
          ))}
        </ScrollView>
      ) : null}
      {petCarouselItems.length > 0 ? <PetSection petMenu={petCarouselItems} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  band: { marginTop: -40 },
  picture: { width: '100%', height: 200 },
  tiles: { flexGrow: 1, justifyContent: 'center', gap: spacing.lg, paddingHorizontal: 16, paddingTop: 12 },
})

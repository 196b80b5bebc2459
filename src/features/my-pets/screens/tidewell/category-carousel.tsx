import { useWindowDimensions } from 'react-native'

import { colours, ProductTile, ProgressCarousel, TextButton, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { recommendedProducts } from './recommended-products'

const widestTile = 260

type CategoryCarouselProps = { category: string; onExploreAll: () => void }

/** Products of one category that can be had on repeat. */
export function CategoryCarousel({ category, onExploreAll }: CategoryCarouselProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const { width } = useWindowDimensions()
  return (
    <Band noPadding testID={`tidewell-${category}`}>
      <View row centerV justifyContent="space-between" paddingHorizontal="lg" gap="lg">
        <Heading variant="heading_3" style={{ flexShrink: 1 }}>
          {t('Tidewell.CategoryCarousel.header', { category })}
        </Heading>
        <TextButton
          theme="brandDark"
          fullWidth={false}
          label={t('Tidewell.CategoryCarousel.button')}
          accessibilityLabel={`${t('Tidewell.CategoryCarousel.button')}, ${category}`}
          onPress={onExploreAll}
        />
      </View>
      <ProgressCarousel
        items={recommendedProducts.filter((product) => product.category === category)}
        fixedWidth={Math.min(0.6 * width, widestTile)}
        renderItem={({ item: { baseProductId, imageUrl, name, price } }) => (
          <View
            flexG
            overflow="hidden"
            borderRadius={8}
            borderWidth={1}
            borderColor={colours.neutral.smoke.value}
          >
            <ProductTile
              direction="column"
              isTidewell
              title={name}
              imageUrl={imageUrl}
              starRating={5}
              minPrice={price}
              maxPrice={price}
              onPress={() => open('ProductDetails', { baseProductId })}
            />
          </View>
        )}
      />
    </Band>
  )
}

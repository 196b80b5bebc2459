import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

export type Endorsement = { authorName: string; location: string; endorsement: string }

export const useBrandReviewCarousel = () => {
  const { t } = useTranslation()
  const renderBrandReviewItem = ({ item }: { item: Endorsement }) => (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={t('Brand.a11y.brandReviewItem', item)}
      testID="brand-review-item"
    >
      <View
        aria-hidden
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
        maxWidth={300}
        gap="md"
      >
        <View row gap="sm">
          <Text bold color={colours.brand.base.value}>
            {item.authorName}
          </Text>
          <Text medium color={colours.neutral.charcoal.value}>
            {item.location}
          </Text>
        </View>
        <Text variant="heading_3">{item.endorsement}</Text>
      </View>
    </View>
  )
  return { renderBrandReviewItem }
}

import { ProductHighlight, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

export function ProductHighlights({ highlights }: { highlights?: string[] | null | undefined }) {
  const { t } = useTranslation()
  return (
    <View
      row
      wrap
      accessibilityRole="list"
      accessibilityLabel={t('ProductDetails.a11y.listOfProductHighlights')}
      columnGap="lg"
      rowGap="xxs"
    >
      {highlights?.map((highlight) => (
        <View key={highlight} role="listitem">
          <ProductHighlight text={highlight} style={{ marginBottom: 0 }} />
        </View>
      ))}
    </View>
  )
}

import { Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

export function NoResults() {
  const { t } = useTranslation()
  return (
    <View paddingHorizontal="lg" marginTop="mega" marginBottom="jumbo" gap="lg">
      <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
        {t('Search.noResults')}
      </Text>
      <Text variant="subheading" medium textAlign="center">
        {t('Search.checkSpelling')}
      </Text>
    </View>
  )
}

import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** Stands for a screen that isn't built yet. */
export function ComingSoon() {
  const { t } = useTranslation()
  return (
    <View flex centerH bgColor={colours.neutral.white.value} paddingTop="jumbo" testID="coming-soon-page">
      <Text type="brand" variant="heading_2" accessibilityRole="header">
        {t('ComingSoon.title')}
      </Text>
    </View>
  )
}

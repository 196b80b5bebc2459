import { colours, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

/** The link to what repeat delivery is. */
export function FindOutMore() {
  const { t } = useTranslation()
  return (
    <Text
      variant="caption"
      underline
      color={colours.subscription.base.value}
      accessibilityRole="link"
      onPress={() => openSheet('tidewell-sheet')}
    >
      {t('ProductDetails.purchaseFrequency.findOutMore')}
    </Text>
  )
}

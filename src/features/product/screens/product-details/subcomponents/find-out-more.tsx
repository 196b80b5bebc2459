import { colours, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** The link to what repeat delivery is. */
export function FindOutMore() {
  const { t } = useTranslation()
  return (
    <Text
      variant="caption"
      underline
      color={colours.subscription.base.value}
      accessibilityRole="link"
      onPress={() => void SheetManager.show('tidewell-sheet').catch(logErrorToAppInsights)}
    >
      {t('ProductDetails.purchaseFrequency.findOutMore')}
    </Text>
  )
}

import { colours, TextLink } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

/** The link to what repeat delivery is. */
export function FindOutMore() {
  const { t } = useTranslation()
  return (
    <TextLink
      variant="caption"
      color={colours.subscription.base.value}
      onPress={() => openSheet('tidewell-sheet')}
    >
      {t('ProductDetails.purchaseFrequency.findOutMore')}
    </TextLink>
  )
}

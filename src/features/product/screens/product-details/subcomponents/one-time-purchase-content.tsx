import { colours, Stack, Text } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import { FindOutMore } from './find-out-more'

export function OneTimePurchaseContent() {
  const { t } = useTranslation()
  return (
    <Stack spacing="sm" testID="one-time-purchase-content">
      <Text variant="caption">{t('ProductDetails.purchaseFrequency.heading')}</Text>
      <Text variant="caption">
        <Trans
          i18nKey="ProductDetails.purchaseFrequency.switchToTidewell"
          components={{
            HighlightedText: <Text variant="caption" bold color={colours.subscription.base.value} />,
          }}
        />
      </Text>
      <FindOutMore />
    </Stack>
  )
}

import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { Button, Text, View } from '@/components/design-system'
import { OrderHistoryTile } from '@/features/orders/components/order-history-tile/order-history-tile'
import { useTranslation } from '@/i18n/use-translation'

type LatestOrderProps = { order: WithLists<CustomerOrder>; onViewAllPress: () => void }

export function LatestOrder({ order, onViewAllPress }: LatestOrderProps) {
  const { t } = useTranslation()
  return (
    <View testID="support-order-history" gap="lg">
      <Text type="brand" variant="heading_2" accessibilityRole="header">
        {t('Support.orderHistory.heading')}
      </Text>
      <OrderHistoryTile {...order} enableExpansion />
      <View centerH>
        <Button label={t('Support.orderHistory.buttonCta')} fullWidth={false} onPress={onViewAllPress} />
      </View>
    </View>
  )
}

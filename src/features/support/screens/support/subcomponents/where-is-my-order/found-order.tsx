import { StyleSheet } from 'react-native'

import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { colours, columnOf, spacing, Text, TextLink, View } from '@/components/design-system'
import { OrderHistoryTile } from '@/features/orders/components/order-history-tile/order-history-tile'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

type FoundOrderProps = { order: WithLists<CustomerOrder>; onSignInPress: () => void }

const white = colours.neutral.white.value

const styles = StyleSheet.create({
  order: {
    ...columnOf('page'),
    gap: spacing.lg,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xxl,
  },
  band: { backgroundColor: colours.brand.dark.value, padding: spacing.xxl },
})

export function FoundOrder({ order, onSignInPress }: FoundOrderProps) {
  const { t } = useTranslation()
  return (
    <View testID="wismo-order-display">
      <View style={styles.order}>
        <Text type="brand" variant="heading_2" accessibilityRole="header">
          {t('Support.orderHistory.heading')}
        </Text>
        <OrderHistoryTile {...order} enableExpansion />
      </View>
      <View style={styles.band}>
        <Text color={white} textAlign="center">
          <Trans
            i18nKey="Support.orderHistory.signIn"
            components={{
              Link: <TextLink bold color={white} onPress={onSignInPress} testID="sign-in-order-cta" />,
            }}
          />
        </Text>
      </View>
    </View>
  )
}

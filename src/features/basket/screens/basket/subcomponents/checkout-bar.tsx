import { Button, colours, formatPrice, Text, View } from '@/components/design-system'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'

import { useIsUpdating } from '../hooks/use-is-updating'

type CheckoutBarProps = { totalPrice: number; isContinuing: boolean; onPress: () => void }

/** The total and the way on, always within the thumb's reach. */
export function CheckoutBar({ totalPrice, isContinuing, onPress }: CheckoutBarProps) {
  const { t } = useTranslation()
  const isUpdating = useIsUpdating()
  const total = formatPrice(locale, totalPrice)
  return (
    <View bgColor={colours.neutral.white.value} style={{ boxShadow: '0 -4px 16px rgba(0, 40, 40, 0.1)' }}>
      <View paddingHorizontal="lg" paddingVertical="md" column="form" gap="sm">
        <View
          row
          centerV
          justifyContent="space-between"
          accessible
          accessibilityLabel={t('Accessibility.yourTotalIs', { totalPrice: total })}
          accessibilityState={{ busy: isUpdating }}
        >
          <Text>{t('Basket.subtotalLabel')}</Text>
          <Text
            variant="subheading"
            bold
            testID="basket-screen-total-price"
            style={isUpdating && { opacity: 0.4 }}
          >
            {t('Basket.totalPrice', { totalPrice: total })}
          </Text>
        </View>
        <Button
          label={t('Basket.continueToCheckout')}
          loading={isContinuing}
          onPress={onPress}
          testID="basket-continue-to-checkout-button"
        />
      </View>
    </View>
  )
}

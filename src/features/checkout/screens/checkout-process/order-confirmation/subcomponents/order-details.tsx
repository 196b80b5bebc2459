import type { ReactNode } from 'react'

import { Icon, isIconName, Stack, Text, View } from '@/components/design-system'

import type { useOrderConfirmation } from '../hooks/use-order-confirmation'

type OrderDetailsProps = Pick<
  ReturnType<typeof useOrderConfirmation>,
  't' | 'orderSummaryData' | 'isClickAndCollect' | 'paymentIcon' | 'paymentText' | 'paymentAccessibilityLabel'
>

const Pair = ({ label, spoken, children }: { label: string; spoken?: string; children: ReactNode }) => (
  <View gap="tiny" {...(spoken && { accessible: true, accessibilityLabel: spoken })}>
    <Text variant="caption">{label}</Text>
    {children}
  </View>
)

/** Who gets the order, how and where, and what it was paid with. */
export function OrderDetails({
  t,
  orderSummaryData: order,
  isClickAndCollect,
  ...payment
}: OrderDetailsProps) {
  const { paymentIcon } = payment
  return (
    <Stack spacing="lg" testID="order-summary-personal-details">
      <Pair label={t('OrderConfirmation.fullNameLabel')}>
        <Text medium>{order?.fullName ?? ''}</Text>
      </Pair>
      <Pair
        label={t('OrderConfirmation.deliveryMethodLabel')}
        {...(order && !isClickAndCollect && { spoken: t('Accessibility.deliveryMethodStandardDelivery') })}
      >
        <Text medium>{order?.deliveryMethod ?? ''}</Text>
      </Pair>
      <Pair
        label={t(
          isClickAndCollect
            ? 'OrderConfirmation.collectionAddressLabel'
            : 'OrderConfirmation.deliveryAddressLabel',
        )}
      >
        <Text medium>{order?.deliveryAddress ?? ''}</Text>
      </Pair>
      <Pair label={t('OrderConfirmation.paymentLabel')}>
        <View row centerV gap="sm">
          {paymentIcon && paymentIcon !== 'Unknown' && isIconName(paymentIcon) ? (
            <Icon name={paymentIcon} width={39} />
          ) : null}
          <Text medium accessibilityLabel={payment.paymentAccessibilityLabel}>
            {payment.paymentText}
          </Text>
        </View>
      </Pair>
    </Stack>
  )
}

/*
 * Shows how a plan without a card is paid, as one pressable row with the provider's icon and name
 * and an edit hint. The whole row calls `onPress`; the hint has no handler of its own.
 */
import { Pressable } from 'react-native'

import { colours, Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type PaymentCardProps = { paymentProvider: 'PayPal' | 'Pva'; onPress: () => void }

/** Tells that a plan is paid without a card. */
export function PaymentCard({ paymentProvider, onPress }: PaymentCardProps) {
  const { t } = useTranslation()
  // Whatever isn't PayPal is shown as Direct Debit, so a provider added to the union needs its own
  // case here.
  const isPayPal = paymentProvider === 'PayPal'
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        padding: 16,
        borderWidth: 1,
        borderRadius: 8,
        borderColor: colours.neutral.smoke.value,
      }}
    >
      <View row centerV gap="md">
        <Icon name={isPayPal ? 'PayPal' : 'DirectDebit'} />
        <Text bold>{isPayPal ? 'PayPal' : 'Direct Debit'}</Text>
      </View>
      <View row centerV gap="sm">
        <Icon name="EditOutline" width={16} />
        <Text variant="caption">{t('Delivery.edit')}</Text>
      </View>
    </Pressable>
  )
}

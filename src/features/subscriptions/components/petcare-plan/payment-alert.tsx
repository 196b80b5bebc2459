import type { Subscription } from '@/api/contract/subscriptions'
import { Alert, Text, TextLink } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useOpen } from '@/navigation/open'

const texts = {
  'missing-payment': 'Account.ManagePlanScreen.noPaymentDetailsDisclaimer',
  'expired-card': 'Account.ManagePlanScreen.expiredCardDisclaimer',
} as const

/** What keeps a running plan from being paid, if anything does. */
const faultOf = ({ active, paymentCardDetails: card, paymentProvider = '' }: Subscription) => {
  if (!active) return undefined
  if (card) return card.isExpired ? 'expired-card' : undefined
  return ['PayPal', 'Pva'].includes(paymentProvider) ? undefined : 'missing-payment'
}

/** Asks for a way to pay when the next delivery would fail for want of one. */
export function PaymentAlert({ plan }: { plan: Subscription }) {
  const open = useOpen()
  const fault = faultOf(plan)
  if (!fault) return null
  const { subscriptionId } = plan
  return (
    <Alert theme="error" iconName="InfoOutline">
      <Text variant="caption" style={{ flex: 1, marginLeft: 16 }}>
        <Trans
          i18nKey={texts[fault]}
          components={{
            Bold: <Text variant="caption" bold />,
            Link: (
              <TextLink
                variant="caption"
                bold
                onPress={() => open('SubscriptionPaymentDetailsScreen', { subscriptionId })}
              />
            ),
          }}
        />
      </Text>
    </Alert>
  )
}

import type { UpcomingOrderDetails } from '@/api/contract/subscriptions'
import { colours, formatPrice, Text, View } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { Heading } from '@/components/info-page/heading'
import { PetcarePlanItem } from '@/features/subscriptions/components/petcare-plan/petcare-plan-item'
import { PlanBox } from '@/features/subscriptions/components/petcare-plan/plan-box'
import { PlanDestination } from '@/features/subscriptions/components/plan-details/plan-destination'
import { PlanLoading } from '@/features/subscriptions/components/plan-details/plan-loading'
import { PlanPage } from '@/features/subscriptions/components/plan-details/plan-page'
import { PricesDisclaimer } from '@/features/subscriptions/components/plan-details/prices-disclaimer'
import { isHealth, longDate } from '@/features/subscriptions/components/plan-kind'
import { useGetUpcomingOrderQuery } from '@/features/subscriptions/subscriptions-api'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { RouteOf } from '@/navigation/routes'
import { config, isOn } from '@/platform/config'

import { OrderTotals } from './order-totals'

const price = (amount: number) => formatPrice(locale, amount)

/** Leads to the question whether the delivery shall be left out. A Direct Debit can't do that. */
const useSkip = (order: UpcomingOrderDetails | undefined) => {
  const { t } = useTranslation()
  const open = useOpen()
  const confirm = useConfirm()
  const { deliveryDate: currentDeliveryDate, items: [first] = [], subscriptionId = '' } = order ?? {}
  const newDeliveryDate = first?.skipOrderDeliveryDate
  const canSkip =
    isHealth(order?.planType) && isOn(config.SHOW_SKIP_DELIVERY) && currentDeliveryDate && newDeliveryDate
  if (!canSkip) return undefined
  const text = 'Account.SkipDeliveryInterventionScreen.UpdatePaymentMethodDialog'
  return () =>
    order?.paymentProvider === 'Pva'
      ? confirm({
          id: 'update-payment-method',
          title: t(`${text}.title`),
          body: t(`${text}.body`),
          confirmLabel: t(`${text}.confirmText`),
          onConfirm: () => open('SubscriptionPaymentDetailsScreen', { subscriptionId }),
        })
      : open('SkipDeliveryInterventionScreen', {
          isHealthPlan: true,
          subscriptionId,
          newDeliveryDate,
          currentDeliveryDate,
        })
}

type UpcomingOrderScreenProps = { route: RouteOf<'UpcomingOrderScreen'> }

/** The next order of a plan: what, where, when and for how much. */
export function UpcomingOrderScreen({ route: { params } }: UpcomingOrderScreenProps) {
  const { under } = useTranslation()
  const say = under('Account.UpcomingOrderScreen')
  const query = useGetUpcomingOrderQuery(params.subscriptionId)
  const order = query.currentData
  const skip = useSkip(order)
  const isHealthPlan = isHealth(order?.planType)
  return (
    <PlanPage testID="upcoming-order">
      <PlanLoading query={query} />
      {order ? (
        <>
          <Heading variant="heading_3">{say('heading')}</Heading>
          <PlanBox isHealthPlan={isHealthPlan} isActive>
            {order.items.map((item) => (
              <PetcarePlanItem key={item.subscriptionItemId} petcareItem={item} />
            ))}
            <Text variant="subheading" bold accessibilityRole="header">
              {say('deliveryDetailsTitle')}
            </Text>
            <PlanDestination plan={order} />
            <View>
              <Text variant="subheading" bold accessibilityRole="header">
                {say('NextDelivery.title')}
              </Text>
              <Text type="brand">{longDate(order.deliveryDate)}</Text>
            </View>
            {skip ? (
              <Text
                bold
                underline
                accessibilityRole="button"
                color={colours.brand.dark.value}
                style={{ alignSelf: 'flex-start' }}
                onPress={skip}
              >
                {say('NextDelivery.skipDeliveryLabel')}
              </Text>
            ) : null}
            <OrderTotals order={order} price={price} />
            {isHealthPlan ? null : <PricesDisclaimer />}
          </PlanBox>
        </>
      ) : null}
    </PlanPage>
  )
}

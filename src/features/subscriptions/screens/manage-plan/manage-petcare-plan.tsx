/*
 * Draws the screen on which a customer changes a plan. The state and the actions come from
 * `useManagePetcarePlan`, whose whole result is handed on to `Plan`; the components here keep no
 * state of their own. Lines write their changes to the store by themselves, and the button at the
 * bottom saves them together through the hook. Delivery, payment, removal and cancellation each
 * open another screen.
 */
import type { Subscription } from '@/api/contract/subscriptions'
import type { WithLists } from '@/api/contract/with-lists'
import { Alert, Button, SavedPaymentCard, Text, TextButton } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { PaymentAlert } from '@/features/subscriptions/components/petcare-plan/payment-alert'
import { PetcarePlanItem } from '@/features/subscriptions/components/petcare-plan/petcare-plan-item'
import { PlanBox } from '@/features/subscriptions/components/petcare-plan/plan-box'
import { ErrorAlert } from '@/features/subscriptions/components/plan-details/error-alert'
import { PlanDestination } from '@/features/subscriptions/components/plan-details/plan-destination'
import { PlanLoading } from '@/features/subscriptions/components/plan-details/plan-loading'
import { PlanPage } from '@/features/subscriptions/components/plan-details/plan-page'
import { PricesDisclaimer } from '@/features/subscriptions/components/plan-details/prices-disclaimer'
import { isHealth } from '@/features/subscriptions/components/plan-kind'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { ManagePetcarePlanItem } from './manage-petcare-plan-item'
import { PaymentCard } from './payment-card'
import { useManagePetcarePlan } from './use-manage-petcare-plan'

type ManagePetCarePlanProps = { route: RouteOf<'ManagePetCarePlan'> }

/** Changes a plan: its lines, where it goes, how it is paid, and whether it goes on. */
export function ManagePetCarePlan({ route: { params } }: ManagePetCarePlanProps) {
  const { t } = useTranslation()
  const screen = useManagePetcarePlan(params)
  // The plan's content waits until the hook hands out a plan; until then only the heading, a
  // possible error and `PlanLoading` are drawn. The success message is read from the route's
  // parameters, so it disappears as soon as the hook clears that parameter.
  return (
    <PlanPage testID="manage-plan" ref={screen.scrollRef}>
      <Heading variant="heading_3">{t('Account.petcarePlans.managePlan')}</Heading>
      <ErrorAlert label={screen.hasFailed && t('Account.ManagePlanScreen.updateSubscriptionError')} />
      <PlanLoading query={screen.query} />
      {screen.plan ? (
        <Plan plan={screen.plan} screen={screen} message={params.successNotificationMessage} />
      ) : null}
    </PlanPage>
  )
}

/**
 * `screen` takes its type from the hook, so an action renamed or dropped there shows up here as a
 * type error.
 */
type PlanProps = {
  plan: WithLists<Subscription>
  screen: ReturnType<typeof useManagePetcarePlan>
  /** How a step went that led back here. */
  message: string | undefined
}

function Plan({ plan, screen, message }: PlanProps) {
  const { t, under } = useTranslation()
  const say = under('Account.ManagePlanScreen')
  const { openPayment } = screen
  // A plan without a provider reads as an empty string, which matches neither name checked below,
  // so no `PaymentCard` is drawn for it.
  const { items, paymentCardDetails: card, paymentProvider = '' } = plan
  // The plan's own kind decides on the box and the prices disclaimer. Whether a line can be
  // changed is decided line by line from `subscriptionType`.
  const isHealthPlan = isHealth(plan.planType)
  // With two lines both get a remove button; with one line `onRemove` is undefined and the button
  // is gone, so a plan can't be emptied from here. A health line passes `PetcarePlanItem` as its
  // child, which takes the place of the selectors; any other line passes undefined to keep them.
  // In the saved card, the fields after `...card` must stay after it, since they override fields
  // of the same name.
  return (
    <>
      <PlanBox isHealthPlan={isHealthPlan} isActive={plan.active}>
        <Text>
          {`${t('Account.petcarePlans.planNumber')} `}
          <Text bold>{plan.subscriptionPlanId}</Text>
        </Text>
        {message ? <Alert theme="success" iconName="TickCircleFill" label={message} /> : null}
        {items.map((item) => (
          <ManagePetcarePlanItem
            key={item.subscriptionItemId}
            petcareItem={item}
            onRemove={items.length > 1 ? () => screen.openRemoval(item) : undefined}
          >
            {isHealth(item.subscriptionType) ? <PetcarePlanItem petcareItem={item} /> : undefined}
          </ManagePetcarePlanItem>
        ))}
      </PlanBox>
      <Text variant="subheading" bold accessibilityRole="header">
        {say('defaultDeliveryTitle')}
      </Text>
      <PlanDestination plan={plan} onEdit={screen.openDelivery} />
      <Text variant="subheading" bold accessibilityRole="header">
        {say('paymentDetailsTitle')}
      </Text>
      {card ? (
        <SavedPaymentCard
          cardDetails={{
            ...card,
            cardId: card.paymentCardId,
            cardType: card.paymentCardProvider,
            cardDisplayName: card.paymentCardProvider,
            isPrimary: false,
          }}
          presentation="pressable"
          onSelect={openPayment}
          onRightIconPress={openPayment}
        />
      ) : null}
      <PaymentAlert plan={plan} />
      {paymentProvider === 'PayPal' || paymentProvider === 'Pva' ? (
        <PaymentCard paymentProvider={paymentProvider} onPress={openPayment} />
      ) : null}
      {isHealthPlan ? null : <PricesDisclaimer />}
      <Button label={say('buttonLabel')} loading={screen.isSaving} onPress={screen.save} />
      <TextButton label={say('moreOptionsButtonLabel')} theme="brandDark" onPress={screen.openCancellation} />
    </>
  )
}

import type { Subscription } from '@/api/contract/subscriptions'
import type { WithLists } from '@/api/contract/with-lists'
import { Button, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { openSheet } from '@/navigation/ways-out'

import { isHealth } from '../plan-kind'
import { PaymentAlert } from './payment-alert'
import { PetcarePlanItem } from './petcare-plan-item'
import { PlanBox } from './plan-box'
import { UpcomingOrder } from './upcoming-order'

const explainPrices = () => openSheet('subscription-prices-disclaimer-sheet')

type PetcarePlanProps = { petcarePlan: WithLists<Subscription>; showManageButton?: boolean }

/** A plan with its lines and its next order. */
export function PetcarePlan({ petcarePlan: plan, showManageButton = true }: PetcarePlanProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const { subscriptionId, active, items, upcomingOrder } = plan
  const isHealthPlan = isHealth(plan.planType)
  return (
    <PlanBox isHealthPlan={isHealthPlan} isActive={active} testID={`plan-${subscriptionId}`}>
      <PaymentAlert plan={plan} />
      {items.map((item) => (
        <PetcarePlanItem key={item.subscriptionItemId} petcareItem={item} plan={plan} />
      ))}
      {active && showManageButton ? (
        <Button
          label={t('Account.petcarePlans.managePlan')}
          accessibilityLabel={`${t('Account.petcarePlans.managePlan')} ${plan.subscriptionPlanId}`}
          variant="outlined"
          iconName="EditOutline"
          iconOnRight
          onPress={() => open('ManagePetCarePlan', { subscriptionId })}
        />
      ) : null}
      {active && upcomingOrder ? (
        <>
          <UpcomingOrder order={upcomingOrder} subscriptionId={subscriptionId} />
          {isHealthPlan ? null : (
            <Text variant="legal" underline accessibilityRole="button" onPress={explainPrices}>
              {t('Account.petcarePlans.pricesDisclaimerTitle')}
            </Text>
          )}
        </>
      ) : null}
    </PlanBox>
  )
}

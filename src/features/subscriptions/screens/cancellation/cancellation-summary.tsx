import { colours, Text } from '@/components/design-system'
import { PetcarePlan } from '@/features/subscriptions/components/petcare-plan/petcare-plan'
import { PlanPage } from '@/features/subscriptions/components/plan-details/plan-page'
import { isHealth } from '@/features/subscriptions/components/plan-kind'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { RouteOf } from '@/navigation/routes'

type CancellationSummaryProps = { route: RouteOf<'CancellationSummaryScreen'> }

/** Shows once more which plan it is, before it can be cancelled. */
export function CancellationSummary({ route: { params } }: CancellationSummaryProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const { subscriptionId, subscriptionPlanId, planType } = params.plan
  const goOn = () =>
    open('CancellationInterventionScreen', {
      subscriptionId,
      subscriptionPlanId,
      isHealthPlan: isHealth(planType),
    })
  return (
    <PlanPage testID="cancellation-summary">
      <PetcarePlan petcarePlan={params.plan} showManageButton={false} />
      <Text
        variant="caption"
        underline
        accessibilityRole="button"
        color={colours.brand.dark.value}
        style={{ alignSelf: 'center', padding: 12 }}
        onPress={goOn}
      >
        {t('Account.ManagePlanScreen.cancelPlan')}
      </Text>
    </PlanPage>
  )
}

import { Button, colours, Image, Text, View } from '@/components/design-system'
import { useSave } from '@/components/form-screen/use-save'
import { Heading } from '@/components/info-page/heading'
import { PlanBox } from '@/features/subscriptions/components/petcare-plan/plan-box'
import { ErrorAlert } from '@/features/subscriptions/components/plan-details/error-alert'
import { PlanPage } from '@/features/subscriptions/components/plan-details/plan-page'
import { Reasons } from '@/features/subscriptions/components/plan-details/reasons'
import { clearManagePlanUpdatedItems } from '@/features/subscriptions/plan-changes-slice'
import { useDeactivateSubscriptionMutation } from '@/features/subscriptions/subscriptions-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'
import { config } from '@/platform/config'
import { useAppDispatch } from '@/store/hooks'

type CancellationInterventionProps = {
  route: RouteOf<'CancellationInterventionScreen'>
}

/** Says what speaks for the plan, and cancels it. */
export function CancellationIntervention({ route: { params } }: CancellationInterventionProps) {
  const { subscriptionId, subscriptionPlanId, isHealthPlan } = params
  const { t, under } = useTranslation()
  const say = under('Account.CancellationIntervention')
  const openPlans = useOpenPlans()
  const dispatch = useAppDispatch()
  const [deactivate] = useDeactivateSubscriptionMutation()
  const { save, isSaving, error } = useSave({
    send: async () => {
      const result = await deactivate({ subscriptionId })
      // Nobody saves changes to a plan that has ended.
      if (!result.error) dispatch(clearManagePlanUpdatedItems())
      return result
    },
    onSaved: () =>
      openPlans({
        successNotificationMessage: t('Account.ManagePlanScreen.planDeactivatedMessage'),
        selectedPetcarePlanTab: 'cancelled',
      }),
    onFailed: () => t('Account.ManagePlanScreen.updateSubscriptionError'),
  })
  const reasons = isHealthPlan ? 'healthPlanReasons' : 'tidewellReasons'
  return (
    <PlanPage testID="cancellation-intervention">
      <View centerH padding="xxl" borderRadius={8} bgColor={colours.flavours['off-white'].value} gap="md">
        <Image
          source={{ uri: `${config.CDN_BASE_URL}images/dog-illustrations.png` }}
          contentFit="contain"
          style={{ width: '50%', aspectRatio: 1 / 0.73 }}
        />
        <Heading textAlign="center">{say('title')}</Heading>
        <Text variant="caption" textAlign="center">
          {say('text')}
        </Text>
      </View>
      <PlanBox isHealthPlan={isHealthPlan} isActive>
        <Text>
          {`${t('Account.petcarePlans.planNumber')} `}
          <Text bold>{subscriptionPlanId}</Text>
        </Text>
        <Reasons
          isHealthPlan={isHealthPlan}
          title={say('reasonsTitle')}
          reasons={([1, 2, 3, 4] as const).map((number) => say(`${reasons}.reason${number}`))}
        />
        <ErrorAlert label={error} />
        <Button
          label={t('Account.ManagePlanScreen.cancelPlan')}
          loading={isSaving}
          onPress={() => void save()}
        />
      </PlanBox>
    </PlanPage>
  )
}

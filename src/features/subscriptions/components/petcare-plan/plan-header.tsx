import { colours, Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { planLook } from '../plan-kind'

type PlanProps = { isHealthPlan: boolean; isPetcarePlanActive: boolean }

const { white, charcoal, smoke } = colours.neutral

/** Tells the kind of plan. */
export function PlanIconLogo({ isHealthPlan, isPetcarePlanActive }: PlanProps) {
  const { t } = useTranslation()
  const colour = isPetcarePlanActive ? planLook(isHealthPlan).strong : charcoal.value
  return (
    <View row centerV gap="sm">
      <Icon name={isHealthPlan ? 'HealthPlanOutline' : 'TidewellOutline'} width={16} color={colour} />
      <Text variant="subheading" bold color={colour}>
        {t(isHealthPlan ? 'Account.petcarePlans.healthPlan' : 'Account.petcarePlans.tidewellPlan')}
      </Text>
    </View>
  )
}

/** The band at the head of a plan's card. */
export function PetCarePlanHeader({ isHealthPlan, isPetcarePlanActive }: PlanProps) {
  const { t } = useTranslation()
  const look = planLook(isHealthPlan)
  return (
    <View
      row
      centerV
      justifyContent="space-between"
      padding="lg"
      bgColor={isPetcarePlanActive ? look.soft : white.value}
      borderBottomWidth={isPetcarePlanActive ? 0 : 1}
      borderColor={smoke.value}
    >
      <PlanIconLogo isHealthPlan={isHealthPlan} isPetcarePlanActive={isPetcarePlanActive} />
      <Text variant="caption" color={isPetcarePlanActive ? look.strong : charcoal.value}>
        {t(isPetcarePlanActive ? 'Account.petcarePlans.active' : 'Account.petcarePlans.cancelled')}
      </Text>
    </View>
  )
}

import { Icon, Text, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'

import { PlanIconLogo } from '../petcare-plan/plan-header'
import { planLook } from '../plan-kind'

type ReasonsProps = { isHealthPlan: boolean; title: string; reasons: string[]; withLogo?: boolean }

/** What speaks for keeping things as they are. */
export function Reasons({ isHealthPlan, title, reasons, withLogo }: ReasonsProps) {
  const look = planLook(isHealthPlan)
  return (
    <View padding="lg" borderRadius={8} bgColor={look.soft} gap="md">
      {withLogo ? <PlanIconLogo isHealthPlan={isHealthPlan} isPetcarePlanActive /> : null}
      <Text type="brand" variant="subheading" color={look.strong}>
        {title}
      </Text>
      {reasons.map((reason) => (
        <View key={reason} row gap="md">
          <Icon name="TickFill" width={16} color={look.strong} />
          <View flexS>
            <HTMLText text={reason} />
          </View>
        </View>
      ))}
    </View>
  )
}

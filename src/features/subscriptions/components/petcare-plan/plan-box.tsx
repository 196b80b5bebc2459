import type { ReactNode } from 'react'

import { colours, View } from '@/components/design-system'

import { PetCarePlanHeader } from './plan-header'

type PlanBoxProps = { isHealthPlan: boolean; isActive: boolean; testID?: string; children: ReactNode }

/** Frames whatever belongs to one plan, under its band. */
export const PlanBox = ({ isHealthPlan, isActive, testID, children }: PlanBoxProps) => (
  <View
    overflow="hidden"
    borderRadius={8}
    borderWidth={1}
    borderColor={colours.neutral.smoke.value}
    bgColor={colours.neutral.white.value}
    testID={testID}
  >
    <PetCarePlanHeader isHealthPlan={isHealthPlan} isPetcarePlanActive={isActive} />
    <View padding="lg" gap="lg">
      {children}
    </View>
  </View>
)

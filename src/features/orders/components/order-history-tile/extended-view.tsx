import type { BasketLine } from '@/api/contract/basket'
import { AnimatedView, animationStyles, BasketSummaryItem, View } from '@/components/design-system'

import { groupLines, type OrderLinesProps } from './order-lines'
import { RepeatPanel } from './repeat-panel'

const Lines = ({ lines }: { lines: BasketLine[] }) =>
  lines.map((line, index) => (
    <AnimatedView key={line.basketItemId || `${line.name} ${index}`} {...animationStyles.fromLeft}>
      <BasketSummaryItem item={line} />
    </AnimatedView>
  ))

/** The lines in full. */
export function ExtendedView(order: OrderLinesProps) {
  const { oneTime, repeat, healthPlan } = groupLines(order)
  return (
    <View padding="lg" gap="md">
      <Lines lines={oneTime} />
      {repeat.length > 0 ? (
        <RepeatPanel kind="tidewell">
          <Lines lines={repeat} />
        </RepeatPanel>
      ) : null}
      {healthPlan.length > 0 ? (
        <RepeatPanel kind="healthPlan" testID="health-plan-order-expanded">
          <Lines lines={healthPlan} />
        </RepeatPanel>
      ) : null}
    </View>
  )
}

import type { ComponentProps } from 'react'

import { colours, KeyboardScrollView, spacing, Stack, StepIndicator, View } from '@/components/design-system'
import { useCheckoutStep } from '@/features/checkout/use-checkout-step'

import { OrderSummary } from './order-summary/order-summary'

type StepFrameProps = Pick<
  ComponentProps<typeof KeyboardScrollView>,
  'ref' | 'verticalOffset' | 'onScroll' | 'testID' | 'children'
>

/** What every step that is filled in stands in: the way through the checkout, and what is being bought. */
export function StepFrame({ children, ...scrolling }: StepFrameProps) {
  const { steps, currentStep } = useCheckoutStep()
  return (
    <View flex bgColor={colours.neutral.snow.value}>
      <KeyboardScrollView
        scrollEventThrottle={200}
        contentContainerStyle={{ paddingBottom: spacing.xxl }}
        {...scrolling}
      >
        <View bgColor={colours.neutral.white.value}>
          <StepIndicator arrow steps={steps} currentStep={currentStep} />
        </View>
        <OrderSummary />
        <View column="form" paddingHorizontal="lg" paddingTop="xxl">
          <Stack spacing="xl">{children}</Stack>
        </View>
      </KeyboardScrollView>
    </View>
  )
}

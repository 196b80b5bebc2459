import { colours } from '../../tokens/colours'
import { ProgressBar } from '../progress-bar/progress-bar'
import { Text } from '../text/text'
import { View } from '../view/view'

export type StepIndicatorProps = {
  steps: string[]
  /** Counted from 1. */
  currentStep: number
  arrow?: boolean | undefined
  /** The least that a label which gives way keeps. */
  truncatedWidth?: number | undefined
}

/** Numbered steps over a progress bar. */
export const StepIndicator = ({
  steps,
  currentStep,
  arrow = false,
  truncatedWidth = 28,
}: StepIndicatorProps) => (
  // The arrow is higher than the bar: what follows must not cover its lower half.
  <View fullWidth paddingBottom={arrow ? 'xxs' : 'zero'}>
    <View row fullWidth justifyContent="space-evenly" paddingTop="sm" paddingBottom="md" gap="xs">
      {steps.map((label, index) => (
        <StepLabel
          key={label}
          label={label}
          step={index + 1}
          count={steps.length}
          currentStep={currentStep}
          truncatedWidth={truncatedWidth}
        />
      ))}
    </View>
    <ProgressBar mode="steps" steps={steps.length} currentStep={currentStep} arrow={arrow} />
  </View>
)

type StepLabelProps = {
  label: string
  step: number
  count: number
  currentStep: number
  truncatedWidth: number
}

function StepLabel({ label, step, count, currentStep, truncatedWidth }: StepLabelProps) {
  const text = {
    variant: 'legal',
    color: currentStep >= step ? colours.brand.dark.value : colours.neutral.silver.value,
    accessibilityLabel: `Current step is ${label}`,
    accessibilityHint: `step ${step} of ${count}`,
    children: `${step}. ${label}`,
  } as const

  // More than three labels need the room: the outer ones give way to the current step.
  // It keeps its words as long as there is room.
  const yielding = { flexShrink: 100, minWidth: truncatedWidth }
  const truncated = count > 3 && step !== currentStep
  if (truncated && step === 1) {
    return (
      <Text
        {...text}
        numberOfLines={1}
        ellipsizeMode="clip"
        style={yielding}
        testID="step-indicator-first-step-unhighlighted"
      />
    )
  }
  if (truncated && step === count) {
    return (
      <View style={yielding} testID="step-indicator-last-step-truncated">
        <Text {...text} numberOfLines={1} ellipsizeMode="clip" />
      </View>
    )
  }
  const current = step === currentStep
  return (
    <Text
      {...text}
      bold={current}
      style={{ flexShrink: current ? 0 : 1 }}
      testID={`step-indicator-${step}`}
    />
  )
}

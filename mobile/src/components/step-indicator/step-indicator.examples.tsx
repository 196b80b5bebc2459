/*
 * Shows three steps with an arrow, then five steps at the first, middle and last position. Five
 * labels pass the limit of three, so outer ones that aren't current give way.
 */
import { Stack } from '../stack/stack'
import { StepIndicator } from './step-indicator'

const registration = ['Your details', 'Address', 'Your pets', 'Preferences', 'Finish']

export default [
  {
    name: 'three steps',
    element: <StepIndicator steps={['Delivery', 'Payment', 'Complete']} currentStep={2} arrow />,
  },
  {
    name: 'five steps',
    element: (
      <Stack spacing="xxl">
        {[1, 3, 5].map((step) => (
          <StepIndicator key={step} steps={registration} currentStep={step} />
        ))}
      </Stack>
    ),
  },
]

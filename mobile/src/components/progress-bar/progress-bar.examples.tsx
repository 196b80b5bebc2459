import { useState } from 'react'

import { Button } from '../button/button'
import { Stack } from '../stack/stack'
import { ProgressBar } from './progress-bar'

function Moving() {
  const [step, setStep] = useState(1)
  return (
    <Stack spacing="md">
      <ProgressBar mode="steps" steps={4} currentStep={step} arrow />
      <Button size="small" variant="outlined" label="Next step" onPress={() => setStep((step % 4) + 1)} />
    </Stack>
  )
}

export default [
  { name: 'steps, 3 of 4', element: <ProgressBar mode="steps" steps={4} currentStep={3} /> },
  { name: 'with an arrow', element: <Moving /> },
  { name: 'scrolled 40%', element: <ProgressBar mode="scroll" contentSize={1000} scrollPosition={400} /> },
]

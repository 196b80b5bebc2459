import { useState } from 'react'

import type { ProgressBarProps } from '../progress-bar'

export function useProgressBar(props: ProgressBarProps) {
  const [progressBarWidth, setProgressBarWidth] = useState(0)
  const progress =
    props.mode === 'scroll'
      ? props.scrollPosition / props.contentSize
      : props.currentStep / Math.max(props.steps, 1)
  return { progressBarWidth, setProgressBarWidth, progress }
}

import { memo, useEffect, useRef, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

import { useReducedMotion } from '../../hooks/use-reduced-motion'
import { colours } from '../../tokens/colours'
import { View } from '../view/view'
import { useProgressBar } from './hooks/use-progress-bar'
import { Arrow } from './parts/arrow'

export type ProgressBarProps = {
  color?: string
  /** What is progressing. */
  accessibilityLabel?: string
} & (
  | { mode: 'steps'; steps: number; currentStep: number; arrow?: boolean }
  | { mode: 'scroll'; contentSize: number; scrollPosition: number }
)

/** A value that slides to `target`; the first target and a new track width take effect at once. */
function useSlide(target: number, track: number, duration: number) {
  const [shift] = useState(() => new Animated.Value(target))
  const reducedMotion = useReducedMotion()
  const drawnTrack = useRef(track)
  useEffect(() => {
    if (reducedMotion || drawnTrack.current !== track) {
      drawnTrack.current = track
      shift.setValue(target)
      return undefined
    }
    const slide = Animated.timing(shift, {
      toValue: target,
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    })
    slide.start()
    return () => slide.stop()
  }, [shift, target, track, duration, reducedMotion])
  return shift
}

/** A thin bar that shows a step out of several, or how far something is scrolled. */
export const ProgressBar = memo(function ProgressBar(props: ProgressBarProps) {
  const { progressBarWidth, setProgressBarWidth, progress } = useProgressBar(props)
  const { color = colours.brand.base.value, accessibilityLabel = 'Progress' } = props
  const steps = props.mode === 'steps'
  const shift = useSlide(progressBarWidth * (progress - 1), progressBarWidth, steps ? 350 : 150)
  if (steps && props.steps === 0) return null

  const [max, now] = steps ? [props.steps, props.currentStep] : [props.contentSize, props.scrollPosition]
  return (
    <View
      fullWidth
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ min: steps ? 1 : 0, max, now }}
    >
      <View
        height={4}
        fullWidth
        overflow="hidden"
        borderRadius={10}
        bgColor={colours.neutral.smoke.value}
        testID="step-indicator-progress-bar"
        onLayout={({ nativeEvent }) => setProgressBarWidth(nativeEvent.layout.width)}
      >
        <Animated.View
          testID="progress-bar-indicator"
          style={{
            width: '100%',
            maxWidth: progressBarWidth,
            height: 4,
            backgroundColor: color,
            transform: [{ translateX: shift }],
          }}
        />
      </View>
      {/* Outside the clipped track, or its corners would cut the tip off; at the end it would stand out of the window. */}
      {steps && props.arrow && progressBarWidth > 0 && progress < 1 ? (
        <Animated.View
          style={{ position: 'absolute', top: 0, left: progressBarWidth, transform: [{ translateX: shift }] }}
        >
          <Arrow />
        </Animated.View>
      ) : null}
    </View>
  )
})

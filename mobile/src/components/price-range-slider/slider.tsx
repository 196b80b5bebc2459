import { lazy, Suspense } from 'react'
import { View } from '../view/view'
import type { SliderProps } from './types'

const RangeTrack = lazy(() => import('./parts/range-track'))

/** A slider with two thumbs that chooses a range. */
export const Slider = (props: SliderProps) => (
  <View minHeight={44}>
    <Suspense fallback={null}>
      <RangeTrack {...props} />
    </Suspense>
  </View>
)

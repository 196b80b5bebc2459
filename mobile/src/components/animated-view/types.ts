import type { ViewProps } from 'react-native'

import type { AnimationPreset } from '../../tokens/animation'

export type AnimatedViewProps = ViewProps &
  Partial<AnimationPreset> & {
    /** Milliseconds before the view starts to move. */
    delay?: number
    /** Called when the view has arrived, and again when it has left. */
    onDidAnimate?: (phase: 'enter' | 'exit') => void
  }

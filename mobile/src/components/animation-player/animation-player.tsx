import { lazy, Suspense, type ReactNode } from 'react'
import type { PlayerProps } from './parts/player-props'

export type AnimationPlayerProps = PlayerProps & {
  /** Shown until the player has loaded. */
  fallback?: ReactNode
}

const Player = lazy(() => import('./parts/player'))

/** Plays an animation document. The player is heavy, so it loads when first shown. */
export const AnimationPlayer = ({ fallback = null, ...props }: AnimationPlayerProps) => (
  <Suspense fallback={fallback}>
    <Player {...props} />
  </Suspense>
)

import { lazy, Suspense, type ReactNode } from 'react'
import { useReducedMotion } from '../../hooks/use-reduced-motion'
import type { PlayerProps } from './parts/player-props'

export type AnimationPlayerProps = PlayerProps & {
  /** Shown until the player has loaded, and in place of it to whoever wants no motion. */
  fallback?: ReactNode
}

const Player = lazy(() => import('./parts/player'))

/** Plays an animation document. The player is heavy, so it loads when first shown. */
export function AnimationPlayer({ fallback, ...props }: AnimationPlayerProps) {
  const reducedMotion = useReducedMotion()
  if (reducedMotion && fallback) return fallback
  return (
    <Suspense fallback={fallback}>
      <Player {...props} />
    </Suspense>
  )
}

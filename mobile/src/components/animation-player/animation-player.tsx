import type { ReactNode } from 'react'

import { useReducedMotion } from '../../hooks/use-reduced-motion'
import { lateExtra } from '../../utilities/late-code'
import type { PlayerProps } from './parts/player-props'

export type AnimationPlayerProps = PlayerProps & {
  /** Shown until the player has loaded, and in place of it to whoever wants no motion. */
  fallback?: ReactNode
}

const Player = lateExtra<AnimationPlayerProps>(
  async () => (await import('./parts/player')).default,
  ({ fallback }) => fallback,
)

/** Plays an animation document. The player is heavy, so it loads when first shown. */
export function AnimationPlayer(props: AnimationPlayerProps) {
  const reducedMotion = useReducedMotion()
  return reducedMotion && props.fallback ? props.fallback : <Player {...props} />
}

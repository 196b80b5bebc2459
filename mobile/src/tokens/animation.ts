/** What an animated view can change while it moves. */
export type Motion = { opacity?: number; translateX?: number; translateY?: number; scale?: number }

export type Transition =
  | { type: 'timing'; duration: number; delay?: number }
  | { type: 'spring'; bounciness?: number; delay?: number }

/** Spread a preset onto an `AnimatedView`. `exit` plays when a `Presence` removes the view. */
export type AnimationPreset = { from: Motion; animate: Motion; exit?: Motion; transition: Transition }

/** Milliseconds: the time of a transition, or the step between the children of a `Stack`. */
export const durations = { fast: 80, medium: 160, slow: 320 } as const

export const animationStyles = {
  fadeIn: { from: { opacity: 0 }, animate: { opacity: 1 }, transition: { type: 'timing', duration: 260 } },
  fadeInFadeOut: {
    from: { opacity: 0 },
    animate: { opacity: 1 },
    exit: { opacity: 0 },
    transition: { type: 'timing', duration: 220 },
  },
  fromLeft: {
    from: { opacity: 0, translateX: -32 },
    animate: { opacity: 1, translateX: 0 },
    transition: { type: 'timing', duration: 300 },
  },
  bounce: {
    from: { opacity: 0, scale: 0.92 },
    animate: { opacity: 1, scale: 1 },
    exit: { opacity: 0, scale: 0.96 },
    transition: { type: 'spring', bounciness: 8 },
  },
} satisfies Record<string, AnimationPreset>

export type AnimationPresetName = keyof typeof animationStyles
export type AnimationSpeed = keyof typeof durations

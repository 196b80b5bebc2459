import { useEffectEvent, useLayoutEffect, useRef, type ComponentRef } from 'react'
import { View, type ViewStyle } from 'react-native'

import { useReducedMotion } from '../../hooks/use-reduced-motion'
import type { Motion, Transition } from '../../tokens/animation'
import { usePresence } from './presence'
import type { AnimatedViewProps } from './types'

export type { AnimatedViewProps } from './types'

const still: Required<Motion> = { opacity: 1, translateX: 0, translateY: 0, scale: 1 }

function keyframe(motion: Motion, moves: boolean): Keyframe {
  const { opacity, translateX, translateY, scale } = { ...still, ...motion }
  return moves
    ? { opacity, transform: `translate(${translateX}px, ${translateY}px) scale(${scale})` }
    : { opacity }
}

function timing(transition: Transition, leaving: boolean) {
  if (transition.type === 'timing') return { duration: transition.duration, easing: 'ease-out' }
  return leaving
    ? { duration: 160, easing: 'ease-out' }
    : { duration: 320, easing: `cubic-bezier(0.3, ${1 + (transition.bounciness ?? 8) / 16}, 0.6, 1)` }
}

/** At rest a view carries a style only for what isn't as usual: each opacity and transform costs a layer. */
function restingStyle(animate: Motion): ViewStyle | undefined {
  const { opacity = 1, translateX = 0, translateY = 0, scale = 1 } = animate
  const moved = translateX !== 0 || translateY !== 0 || scale !== 1
  if (opacity === 1 && !moved) return undefined
  return { opacity, ...(moved && { transform: [{ translateX }, { translateY }, { scale }] }) }
}

/**
 * A view that moves from `from` to `animate` when it appears, and to `exit` when a `Presence` removes it.
 * The browser itself runs the animation, so a busy page doesn't disturb it and it costs no drawing by React.
 */
export function AnimatedView({
  from = still,
  animate = still,
  exit,
  transition = { type: 'timing', duration: 260 },
  delay = 0,
  onDidAnimate,
  style,
  ...props
}: AnimatedViewProps) {
  const element = useRef<ComponentRef<typeof View>>(null)
  const presence = usePresence()
  const reducedMotion = useReducedMotion()
  const leaving = !presence.isPresent

  const finish = useEffectEvent(() => {
    onDidAnimate?.(leaving ? 'exit' : 'enter')
    if (leaving) presence.onExitComplete()
  })
  const play = useEffectEvent(() => {
    const host: unknown = element.current
    const target = leaving ? exit : from
    const isStill = !target || target === still || reducedMotion
    if (isStill || !(host instanceof HTMLElement) || !('animate' in host)) return undefined
    const moves = [from, animate, exit].some(
      (motion) => motion && ('translateX' in motion || 'translateY' in motion || 'scale' in motion),
    )
    const frames = [keyframe(target, moves), keyframe(animate, moves)]
    return host.animate(leaving ? frames.reverse() : frames, {
      ...timing(transition, leaving),
      delay: leaving ? 0 : delay + (transition.delay ?? 0),
      fill: leaving ? 'forwards' : 'backwards',
    })
  })
  // Before the browser paints: the view must not be seen at rest first.
  useLayoutEffect(() => {
    const animation = play()
    if (!animation) {
      finish()
      return undefined
    }
    animation.addEventListener('finish', () => finish())
    return () => animation.cancel()
  }, [leaving, reducedMotion])

  return <View {...props} ref={element} style={[style, restingStyle(animate)]} />
}

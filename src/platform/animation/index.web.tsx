import lottie from 'lottie-web/build/player/lottie_light'
import { useEffect, useRef } from 'react'
import type { ComponentRef } from 'react'
import { View } from 'react-native'

import type { AnimationProps } from './types'

/** Plays an animation document. Heavy: load it with `lazy`. */
export function Animation({ source, speed = 1, loop = false, style, testID }: AnimationProps) {
  const host = useRef<ComponentRef<typeof View>>(null)
  useEffect(() => {
    const container = host.current as unknown as Element | null
    if (!container) return
    // The player writes into the document that it is given.
    const animationData: unknown = structuredClone(source)
    const player = lottie.loadAnimation({ container, renderer: 'svg', loop, autoplay: true, animationData })
    player.setSpeed(speed)
    return () => player.destroy()
  }, [source, speed, loop])
  return <View ref={host} style={style} testID={testID} />
}

export default Animation

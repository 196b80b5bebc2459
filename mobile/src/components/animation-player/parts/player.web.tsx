import lottie from 'lottie-web/build/player/lottie_light'
import { useEffect, useRef, type ComponentRef } from 'react'
import { View } from 'react-native'

import type { PlayerProps } from './player-props'

export default function Player({ source, speed = 1, loop = false, style, testID }: PlayerProps) {
  const host = useRef<ComponentRef<typeof View>>(null)
  useEffect(() => {
    const container: unknown = host.current
    if (!(container instanceof Element)) return undefined
    // The player writes into the document that it is given.
    const animationData: unknown = structuredClone(source)
    const player = lottie.loadAnimation({ container, renderer: 'svg', loop, autoplay: true, animationData })
    player.setSpeed(speed)
    // The document's own frames are enough; drawing in between would keep presses waiting.
    player.setSubframe(false)
    // Out of sight, under another tab or scrolled away, it would cost the phone's strength for nothing.
    const watcher = new IntersectionObserver((changes) =>
      changes.at(-1)?.isIntersecting ? player.play() : player.pause(),
    )
    watcher.observe(container)
    return () => {
      watcher.disconnect()
      player.destroy()
    }
  }, [source, speed, loop])
  return <View ref={host} style={style} testID={testID} />
}

import { useEvent, useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, type ComponentProps } from 'react'

export type PlayerProps = { source: string; shouldPause: boolean; onEnd: () => void }

/** Begins to play when it is drawn. */
export default function Player({ source, shouldPause, onEnd }: PlayerProps) {
  const player = useVideoPlayer(source)
  useEventListener(player, 'playToEnd', onEnd)
  const { status } = useEvent(player, 'statusChange', { status: player.status })
  useEffect(() => {
    if (shouldPause) player.pause()
    else player.play()
  }, [player, shouldPause, status])
  return (
    <VideoView
      // The package types this property anew in its browser twin.
      player={player as ComponentProps<typeof VideoView>['player']}
      // A browser gives a video its own size, whatever edges it is tied to.
      style={{ width: '100%', height: '100%' }}
      playsInline
      contentFit="cover"
      fullscreenOptions={{ enable: false }}
    />
  )
}

import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { useNormalize } from '../../hooks/use-normalize'
import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { Image } from '../image/image'
import { latePart } from '../late-part/late-part'
import { Text } from '../text/text'
import { View } from '../view/view'

export type VideoPlayerProps = {
  source: string
  thumbnailUrl?: string
  thumbnailTitle?: string
  height?: number
  shouldPause?: boolean
  translationStrings: { playButton: string }
  testID?: string
}

const Player = latePart(async () => (await import('./parts/player')).default)

const white = colours.neutral.white.value

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: 8, overflow: 'hidden', backgroundColor: colours.brand.dark.value },
  title: {
    position: 'absolute',
    left: '10%',
    right: '10%',
    bottom: '10%',
    // Readable on any picture.
    textShadowColor: '#002828',
    textShadowRadius: 6,
  },
  overlay: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  button: { alignItems: 'center', justifyContent: 'center' },
  disc: { width: 80, height: 80, borderRadius: 40, backgroundColor: '#002828B3' },
})

/** A picture with a play button, which gives way to the video until that has ended. */
export function VideoPlayer({
  source,
  thumbnailUrl,
  thumbnailTitle,
  height,
  shouldPause = false,
  translationStrings,
  testID,
}: VideoPlayerProps) {
  const normalize = useNormalize('width', 1)
  const [isPlaying, setIsPlaying] = useState(false)
  const boxHeight = height ?? normalize(300)
  const buttonSize = Math.max(boxHeight - 150, 80)
  return (
    <View style={[styles.box, { height: boxHeight }]} testID={testID}>
      {isPlaying ? (
        <Player source={source} shouldPause={shouldPause} onEnd={() => setIsPlaying(false)} />
      ) : (
        <>
          <Image
            source={{ uri: thumbnailUrl }}
            style={{ width: '100%', height: boxHeight }}
            alt={thumbnailTitle}
            testID="video-player-thumbnail"
          />
          <Text variant="subheading" color={white} style={styles.title}>
            {thumbnailTitle}
          </Text>
          <View style={styles.overlay} pointerEvents="box-none">
            <Pressable
              style={[styles.button, { width: buttonSize, height: buttonSize }]}
              onPress={() => setIsPlaying(true)}
              accessibilityRole="button"
              accessibilityLabel={translationStrings.playButton}
              testID="video-player-play-button"
            >
              <View style={[styles.button, styles.disc]}>
                <Icon name="PlayOutline" color={white} width={40} height={40} />
              </View>
            </Pressable>
          </View>
        </>
      )}
    </View>
  )
}

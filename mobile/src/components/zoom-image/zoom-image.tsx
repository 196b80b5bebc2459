import { Animated, Pressable, StyleSheet } from 'react-native'

import { Image } from '../image/image'
import { useZoom } from './parts/use-zoom'

export type ZoomImageProps = {
  uri: string
  accessibilityLabel?: string
  /** Keeps the row of pictures around it still, while this one is enlarged. Browsers don't need it. */
  holdRow?: (held: boolean) => void
  testID?: string
}

/** A whole picture to enlarge with two fingers or a double tap, and then to move about. */
export function ZoomImage({ uri, accessibilityLabel, holdRow, testID }: ZoomImageProps) {
  const { box, handlers, onLayout, tap, transform } = useZoom(holdRow)
  return (
    <Animated.View ref={box} onLayout={onLayout} style={[styles.box, { transform }]} {...handlers}>
      <Pressable tabIndex={-1} accessible={false} onPress={tap} style={styles.box}>
        <Image
          source={{ uri }}
          contentFit="contain"
          alt={accessibilityLabel}
          style={StyleSheet.absoluteFill}
          testID={testID}
        />
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ box: { flex: 1, width: '100%' } })

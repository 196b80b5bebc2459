import { Pressable, StyleSheet } from 'react-native'

import { Image } from '@/components/design-system'

import { useCMSNavigation } from '../blocks/use-cms-navigation'
import { tileRatio, type MarketingBlockProps } from './tile-frame'

/** A tile that is one picture, words included. */
export function ImageOnlyMarketingBlock({ data, short = false }: MarketingBlockProps) {
  const { handleNavigation } = useCMSNavigation(data.callToAction)
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={data.backgroundImage?.altText}
      onPress={handleNavigation}
      testID="image-only-marketing-block"
      style={({ pressed }) => [styles.tile, { aspectRatio: tileRatio(short) }, pressed && styles.pressed]}
    >
      <Image
        source={{ uri: data.backgroundImage?.url }}
        testID={`${short ? 'short-' : ''}image-only-marketing-block-background-image`}
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: { width: '100%', overflow: 'hidden', borderRadius: 8 },
  pressed: { opacity: 0.7 },
})

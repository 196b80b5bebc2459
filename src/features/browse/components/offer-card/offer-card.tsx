import { Pressable, StyleSheet } from 'react-native'

import type { ContentImage } from '@/api/contract/content'
import { Image } from '@/components/design-system'
import { useCtaDestination } from '@/features/content/use-cta-destination'

type OfferCardProps = { image: ContentImage; path: string | undefined }

/** A picture that leads to an offer. */
export function OfferCard({ image, path }: OfferCardProps) {
  const { handleButtonPress } = useCtaDestination()
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      accessibilityLabel={image.altText}
      onPress={() => handleButtonPress(path)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image source={{ uri: image.url }} testID="offer-card-image" style={StyleSheet.absoluteFill} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // As many in a row as have room.
  card: { flexGrow: 1, flexBasis: 300, height: 180, overflow: 'hidden', borderRadius: 8 },
  pressed: { opacity: 0.7 },
})

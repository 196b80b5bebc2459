import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { Image } from '../../image/image'
import { View } from '../../view/view'

export const IMAGE_WIDTH = 300
export const IMAGE_HEIGHT = 150
export const CAMERA_IMAGE_SIZE = 40

type DeckCardProps = { uri: string | undefined; name?: string; onPress: (() => void) | undefined }

/** One card of the deck; without a picture it shows a camera. */
export const DeckCard = ({ uri, name, onPress }: DeckCardProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={onPress} style={styles.frame}>
    {uri ? (
      <Image
        source={{ uri }}
        alt={name}
        style={{ width: IMAGE_WIDTH, height: IMAGE_HEIGHT, borderRadius: 5 }}
      />
    ) : (
      <View
        center
        width={IMAGE_WIDTH}
        height={IMAGE_HEIGHT}
        borderRadius={5}
        bgColor={colours.neutral.smoke.value}
        testID="no-image-card"
      >
        <Icon
          name="Camera"
          width={CAMERA_IMAGE_SIZE}
          height={CAMERA_IMAGE_SIZE}
          color={colours.neutral.silver.value}
        />
      </View>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  frame: {
    marginTop: 50,
    shadowColor: colours.neutral.black.value,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
})

import { colours } from '../../tokens/colours'
import { IconButton } from '../icon-button/icon-button'
import { Image } from '../image/image'
import { Text } from '../text/text'
import { View } from '../view/view'

/** The side of the smallest touch target. */
export const ACCESSIBLE_BUTTON_SIZE = 48

export type MessageTileHeroProps = {
  title?: string
  image?: string | undefined
  onClose?: () => void
  closeAccessibilityLabel?: string
}

/** Welcomes a new customer among the messages. */
export const MessageTileHero = ({ title, image, onClose, closeAccessibilityLabel }: MessageTileHeroProps) => (
  <View
    padding="lg"
    borderRadius={8}
    bgColor={colours.flavours['off-white'].value}
    testID="my-notification-item"
  >
    <Image
      source={{ uri: image }}
      contentFit="contain"
      testID="message-tile-hero-image"
      style={{ width: 277, maxWidth: '100%', height: 116 }}
    />
    <Text type="brand" variant="subheading" style={{ marginTop: 8 }}>
      {title}
    </Text>
    <IconButton
      iconName="CrossOutline"
      variant="ghost"
      accessibilityLabel={closeAccessibilityLabel}
      onPress={onClose}
      testID="message-tile-hero-close"
      style={{
        position: 'absolute',
        top: 0,
        right: 0,
        width: ACCESSIBLE_BUTTON_SIZE,
        height: ACCESSIBLE_BUTTON_SIZE,
      }}
    />
  </View>
)

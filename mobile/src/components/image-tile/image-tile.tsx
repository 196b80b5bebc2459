import { TouchableOpacity } from 'react-native'

import { spacing } from '../../tokens/spacing'
import { accessibility } from '../../utilities/accessibility'
import { Image } from '../image/image'
import { Text } from '../text/text'

export type ImageTileProps = {
  label?: string
  imageUrl?: string | undefined
  selected?: boolean
  onPress?: () => void
  accessiblityLabel?: string
  accessiblityHint?: string
  role?: 'button' | 'tab'
}

/** A picture to choose by, such as one of several categories. */
export const ImageTile = ({
  label,
  imageUrl,
  selected = false,
  onPress,
  accessiblityLabel,
  accessiblityHint,
  role = 'button',
}: ImageTileProps) => (
  <TouchableOpacity
    {...accessibility({ accessibilityRole: role, accessibilityState: { selected } })}
    accessibilityLabel={accessiblityLabel}
    accessibilityHint={accessiblityHint}
    onPress={onPress}
    testID="image-tile-pressable"
    style={{ alignItems: 'center', gap: spacing.sm, maxWidth: 110 }}
  >
    <Image source={{ uri: imageUrl }} style={{ width: 110, height: 80, borderRadius: 8 }} />
    <Text variant="caption" bold={selected} underline={selected} textAlign="center" testID="image-tile-label">
      {label}
    </Text>
  </TouchableOpacity>
)

import { colours } from '../../tokens/colours'
import { Image } from '../image/image'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type NavSectionHeaderProps = {
  label?: string | undefined
  imageURI?: string | undefined
  imageSize?: number | undefined
  imageBackgroundColor?: string | undefined
  testID?: string | undefined
}

/** A section's heading beside a round picture. */
export const NavSectionHeader = ({
  label,
  imageURI,
  imageSize = 50,
  imageBackgroundColor = colours.flavours.beige.value,
  testID = 'nav-section-header',
}: NavSectionHeaderProps) => (
  <Stack horizontal spacing="md" center flexS testID={testID}>
    <Image
      source={{ uri: imageURI }}
      testID="avatar-image"
      contentFit="contain"
      alt={label}
      style={{
        width: imageSize,
        height: imageSize,
        borderRadius: imageSize / 2,
        backgroundColor: imageBackgroundColor,
      }}
    />
    <View marginLeft={4}>
      <Text variant="button" accessibilityRole="header">
        {label}
      </Text>
    </View>
  </Stack>
)

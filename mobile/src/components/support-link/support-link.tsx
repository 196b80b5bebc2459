import { Pressable, useWindowDimensions } from 'react-native'

import { colours } from '../../tokens/colours'
import { columnWidths, spacing } from '../../tokens/spacing'
import { Icon } from '../icon/icon'
import { Image } from '../image/image'
import { Text } from '../text/text'
import { View } from '../view/view'

export type SupportLinkProps = {
  heading: string
  imageUri: string
  buttonOnPress: () => void
  /** "HalfWidth", "FullWidth" or another word of the content service. */
  itemSize: string
  /** The gap between tiles. */
  itemSpacing: number
}

function tileWidth(itemSize: string, window: number, gap: number) {
  if (itemSize === 'FullWidth') return window - 2 * gap
  return (window - (itemSize === 'HalfWidth' ? 3 : 2) * gap) / 2
}

/** One tile of the support hub's grid. A narrow one sets its heading under the picture, where it has room. */
export function SupportLink({ heading, imageUri, buttonOnPress, itemSize, itemSpacing }: SupportLinkProps) {
  const width = Math.min(useWindowDimensions().width, columnWidths.page)
  const wide = itemSize === 'FullWidth'
  const title = (
    <Text variant="caption" bold textAlign="left">
      {heading}
    </Text>
  )
  return (
    <Pressable
      accessibilityRole="menuitem"
      accessibilityLabel={heading}
      onPress={buttonOnPress}
      testID="support-link-container"
      style={({ pressed }) => ({
        width: tileWidth(itemSize, width, itemSpacing),
        marginBottom: itemSpacing,
        paddingVertical: 20,
        paddingHorizontal: wide ? 24 : 16,
        gap: spacing.md,
        borderRadius: 8,
        backgroundColor: colours.flavours['off-white'].value,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <View row centerV justifyContent="space-between">
        <Image
          source={{ uri: imageUri }}
          contentFit="contain"
          alt={heading}
          style={{ width: 36, height: 36 }}
        />
        {wide ? (
          <View flex marginHorizontal="sm">
            {title}
          </View>
        ) : null}
        <View
          padding="xxs"
          borderWidth={1}
          borderRadius={40}
          borderColor={colours.brand.dark.value}
          testID="support-link-touchable-icon"
        >
          <Icon name="ArrowRightOutline" width={16} height={16} />
        </View>
      </View>
      {wide ? null : title}
    </Pressable>
  )
}

import type { StyleProp, ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing, type SpacingToken } from '../../tokens/spacing'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

export type ProductHighlightProps = {
  text: string
  /** The side of the tick's badge. */
  size?: SpacingToken | undefined
  style?: StyleProp<ViewStyle>
  /** What a screen reader says for the tick. */
  translationStrings: { tickImage: string }
}

/** One good thing about a product, behind a tick. */
export function ProductHighlight({ text, size = 'lg', style, translationStrings }: ProductHighlightProps) {
  const side = spacing[size]
  const tenth = side / 10
  return (
    <View row marginBottom="xl" testID="product-highlight-container" style={[{ gap: spacing.md }, style]}>
      <View
        width={side}
        height={side}
        marginTop={6}
        accessible
        accessibilityRole="image"
        accessibilityLabel={translationStrings.tickImage}
      >
        <Icon
          name="ProductHighlightBackground"
          width={side}
          height={side}
          color={colours.flavours['off-white'].value}
        />
        <Icon
          name="TickFill"
          width={side}
          height={side}
          color={colours.brand.base.value}
          style={{ position: 'absolute', top: -tenth, left: tenth }}
        />
      </View>
      <Text regular style={{ flexShrink: 1 }}>
        {text}
      </Text>
    </View>
  )
}

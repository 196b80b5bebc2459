import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { Image } from '../image/image'
import { Tag } from '../tag/tag'
import { Text } from '../text/text'
import { View } from '../view/view'
import { BORDER_RADIUS, VOUCHER_HEIGHT } from '../voucher/measures'
import { Headline } from '../voucher/parts/headline'

export type OfferProps = {
  /** The text of the tag. */
  discountType?: string | undefined
  /** What the offer saves, and on what. */
  discountDescription?: string | undefined
  discountTarget?: string | undefined
  image?: string | undefined
  validity?: string | undefined
  buttonText?: string | undefined
  onButtonPress?: (() => void) | undefined
}

/** An offer that anyone can take, as high as a voucher. */
export const Offer = ({
  discountType,
  image,
  validity,
  buttonText,
  onButtonPress,
  ...headline
}: OfferProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onButtonPress?.()}
    testID="offer"
    style={({ pressed }) => [styles.card, pressed && { opacity: 0.7 }]}
  >
    <Tag size="small" flush theme="promotion" label={discountType} />
    <View style={styles.body}>
      <View row gap="md">
        <Headline {...headline} />
        {image ? (
          <Image
            source={{ uri: image }}
            contentFit="contain"
            alt={headline.discountTarget ?? discountType}
            testID="offer-image"
            style={{ width: 60, height: 60 }}
          />
        ) : null}
      </View>
      <Text variant="legal" maxFontSizeMultiplier={1.1}>
        {validity}
      </Text>
    </View>
    <View style={styles.footer}>
      <Text variant="caption" bold underline numberOfLines={1} maxFontSizeMultiplier={1.1}>
        {buttonText}
      </Text>
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    height: VOUCHER_HEIGHT,
    borderRadius: BORDER_RADIUS,
    borderWidth: 1,
    borderColor: colours.neutral.ash.value,
    backgroundColor: colours.neutral.white.value,
    overflow: 'hidden',
  },
  body: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 32, paddingVertical: 6 },
  footer: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: colours.neutral.snow.value,
  },
})

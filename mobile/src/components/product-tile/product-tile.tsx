import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { linkOrButton } from '../../utilities/link-or-button'
import { ProductImage } from '../product-image/product-image'
import { Text } from '../text/text'
import { View } from '../view/view'
import { useProductTile } from './hooks/use-product-tile'
import { TileDetails } from './parts/tile-details'
import { TilePrice } from './parts/tile-price'
import type { ProductTileProps } from './types'

/** The card through which every list shows a product. */
export function ProductTile({
  imageUrl,
  direction = 'row',
  minPrice,
  maxPrice,
  originalPrice,
  offerMessage,
  onPress,
  href,
  variant,
  locale = 'en-GB',
  isTidewell,
  onOffer,
  testID,
  style,
  ...details
}: ProductTileProps) {
  const { renderTileTag, renderTidewellTile } = useProductTile({ variant, locale, minPrice, onOffer })
  const row = direction === 'row'
  return (
    <View flex style={style} testID={testID}>
      {renderTileTag()}
      <Pressable
        {...linkOrButton(href, onPress)}
        style={(state) => [
          styles.card,
          row && styles.row,
          'hovered' in state && state.hovered === true && styles.hovered,
          state.pressed && styles.pressed,
        ]}
      >
        <View style={[styles.picture, row ? styles.pictureBeside : styles.pictureAbove]}>
          <ProductImage uri={imageUrl} height={row ? '100%' : 120} />
        </View>
        <View style={[styles.content, row ? styles.contentBeside : styles.contentBelow]}>
          <TileDetails {...details} />
          <View gap="tiny">
            {offerMessage ? (
              <Text variant="caption" medium color={colours.promotion.base.value} numberOfLines={5}>
                {offerMessage}
              </Text>
            ) : null}
            <TilePrice {...{ minPrice, maxPrice, originalPrice, onOffer, locale }} />
            {isTidewell ? renderTidewellTile() : null}
          </View>
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 8, backgroundColor: colours.neutral.white.value },
  // Large text may need more room than the usual height.
  row: { flexDirection: 'row', minHeight: 252 },
  hovered: { boxShadow: '0 4px 16px rgba(0, 40, 40, 0.12)' },
  pressed: { opacity: 0.7 },
  picture: { justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 4 },
  pictureBeside: { width: '40%', borderRightWidth: 2, borderRightColor: colours.neutral.snow.value },
  pictureAbove: { width: '100%' },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.sm, padding: 24 },
  contentBelow: { paddingTop: 12 },
  contentBeside: { width: '60%', flexShrink: 1 },
})

import { colours } from '../../../tokens/colours'
import { Rating } from '../../rating/rating'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { ProductTileProps } from '../types'

const swatchesShown = 3

type TileDetailsProps = Pick<
  ProductTileProps,
  'title' | 'attribute' | 'starRating' | 'reviewCount' | 'sizes' | 'colors' | 'weightRange'
>

/** What the product is: its name, its stars and what it comes in. */
export function TileDetails({
  title,
  attribute,
  starRating,
  reviewCount,
  sizes,
  colors,
  weightRange,
}: TileDetailsProps) {
  const unit = sizes?.uom ? ` ${sizes.uom}` : ''
  return (
    <View gap="xxs">
      <Text variant="caption" type="brand" bold numberOfLines={4}>
        {title}
      </Text>
      {starRating || reviewCount ? (
        <View row wrap centerV columnGap="sm">
          {starRating ? <Rating rating={starRating} maxRating={5} color={colours.brand.base.value} /> : null}
          {reviewCount ? (
            <Text variant="legal" accessibilityLabel={`total reviews ${reviewCount}`}>
              {`(${reviewCount})`}
            </Text>
          ) : null}
        </View>
      ) : null}
      {weightRange?.uom ? (
        <View row wrap columnGap="sm">
          <Text variant="caption">{`${weightRange.min}${weightRange.uom}`}</Text>
          {weightRange.max === weightRange.min ? null : (
            <>
              <Text variant="caption">-</Text>
              <Text variant="caption">{`${weightRange.max}${weightRange.uom}`}</Text>
            </>
          )}
        </View>
      ) : null}
      {sizes?.values.length ? (
        <Text variant="caption">{sizes.values.map((size) => size + unit).join(', ')}</Text>
      ) : null}
      {colors?.length ? (
        <View row marginTop="tiny">
          {colors.slice(0, swatchesShown).map((color) => (
            <View
              key={color}
              accessible
              accessibilityRole="image"
              accessibilityLabel={color}
              testID="product-tile-color-element"
              width={12}
              height={12}
              borderRadius={6}
              bgColor={color}
              marginRight="xxs"
              // A white swatch would be lost on the white card.
              style={{ boxShadow: `0 0 0 1px ${colours.neutral.smoke.value}` }}
            />
          ))}
        </View>
      ) : null}
      {attribute ? <Text variant="caption">{attribute}</Text> : null}
    </View>
  )
}

import { formatPrice } from '../../../utilities/format-price'
import { Tag } from '../../tag/tag'
import { View } from '../../view/view'
import { TidewellTile } from '../tidewell-tile'

type Settings = {
  variant?: string | undefined
  locale: string
  minPrice?: number | undefined
  onOffer?: boolean | undefined
}

/** The marks that a tile carries besides its product: the corner tag and the price on repeat delivery. */
export function useProductTile({ variant, locale, minPrice, onOffer }: Settings) {
  const outOfStock = variant === 'oos'

  const renderTileTag = () =>
    outOfStock || onOffer || variant === 'promotion' ? (
      <View absolute top={0} left={0} zIndex={1} style={{ pointerEvents: 'none' }}>
        <Tag
          size="small"
          label={outOfStock ? 'Out of stock' : 'Offer'}
          theme={outOfStock ? 'oos' : 'promotion'}
        />
      </View>
    ) : null

  // Without a price there is nothing to save on.
  const renderTidewellTile = () =>
    minPrice ? <TidewellTile subheading="Save up to 5%" heading={formatPrice(locale, minPrice)} /> : null

  return { renderTileTag, renderTidewellTile }
}

import { memo } from 'react'
import { StyleSheet } from 'react-native'

import { AnimatedView, animationStyles, colours, durations, ProductTile } from '@/components/design-system'
import type { SearchItem } from '@/features/search/search-api'
import { useTranslation } from '@/i18n/use-translation'
import { useAddress } from '@/navigation/open'

type ResultTileProps = {
  item: SearchItem
  index: number
  columns: number
  onPress: (baseProductId: string) => void
}

const transition = { type: 'timing', duration: durations.fast } as const
const stepTime = 50
const lastStep = 3

/** One product of the results. The first ones come in one after the other. */
export const ResultTile = memo(function ResultTile({ item, index, columns, onPress }: ResultTileProps) {
  const { t } = useTranslation()
  const addressOf = useAddress()
  const { baseProductId, name, price, promotionName = [], onOffer, isInStock, ...details } = item
  return (
    <AnimatedView
      {...(index <= lastStep && { ...animationStyles.fadeIn, transition, delay: index * stepTime })}
      style={[styles.cell, index % columns > 0 && styles.later, (index + 1) % columns > 0 && styles.earlier]}
    >
      <ProductTile
        testID={`product-tile-${index}`}
        title={name}
        minPrice={price.min}
        maxPrice={price.max}
        originalPrice={price.base}
        offerMessage={promotionName.length > 1 ? t('Search.multiplePromoOffers') : promotionName[0]}
        variant={isInStock === false ? 'oos' : price.theme}
        onOffer={onOffer === 'Yes'}
        href={addressOf({ name: 'ProductDetails', params: { baseProductId } })}
        onPress={() => onPress(baseProductId)}
        style={styles.tile}
        {...details}
      />
    </AnimatedView>
  )
})

const styles = StyleSheet.create({
  cell: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  // Neighbours share the room between them.
  later: { paddingLeft: 8 },
  earlier: { paddingRight: 8 },
  tile: { borderWidth: 1, borderRadius: 8, borderColor: colours.neutral.smoke.value },
})

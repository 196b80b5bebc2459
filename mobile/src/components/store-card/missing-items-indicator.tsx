/*
 * Draws a note beside an info icon when part of the basket is missing, or nothing. The number of
 * items only picks between the single and the multiple wording; any figure in the sentence has to
 * come with the translated words.
 */
import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { StoreCardProps, StoreCardWords } from './types'

export type MissingItemsIndicatorProps = Pick<StoreCardProps, 'canShowStockIndicator' | 'missingItems'> & {
  translationStrings: Pick<
    StoreCardWords,
    'clickAndCollectMissingItemsSingle' | 'clickAndCollectMissingItemsMulti'
  >
}

/** Tells that a store can't supply the whole basket. */
export function MissingItemsIndicator({
  canShowStockIndicator,
  missingItems = [],
  translationStrings: words,
}: MissingItemsIndicatorProps) {
  // Both conditions must hold: a list without the flag is ignored, and the flag without a list
  // draws nothing, as `missingItems` falls back to an empty array.
  if (!canShowStockIndicator || !missingItems.length) return null
  return (
    <View row centerV paddingHorizontal="xl" paddingBottom="lg" gap="sm">
      <Icon name="InfoOutline" width={12} color={colours.brand.base.value} />
      <Text variant="legal" style={{ flexShrink: 1 }}>
        {missingItems.length === 1
          ? words.clickAndCollectMissingItemsSingle
          : words.clickAndCollectMissingItemsMulti}
      </Text>
    </View>
  )
}

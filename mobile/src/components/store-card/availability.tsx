/*
 * Renders one line in one of three forms: an out-of-stock text in the error colour, a tag for
 * collection within the hour, or bold text for other times. The caller decides the prefix and the
 * one-hour flag; this code only picks the form.
 */
import { colours } from '../../tokens/colours'
import { Tag } from '../tag/tag'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { StoreCardWords } from './types'

export type AvailabilityProps = {
  /**
   * Undefined and an empty text both count as out of stock, and then the prefix is dropped too.
   */
  availability?: string | undefined
  availabilityPrefix: string
  isAvailableIn1Hour: boolean
  translationStrings: Pick<StoreCardWords, 'outOfStockTitle'>
}

/** How soon a basket can be collected from a store. */
export const Availability = ({
  availability,
  availabilityPrefix,
  isAvailableIn1Hour,
  translationStrings,
}: AvailabilityProps) => (
  <View row wrap centerV flexS testID="store-card-promise" style={{ gap: isAvailableIn1Hour ? 8 : 4 }}>
    {availability ? <Text variant="caption">{availabilityPrefix}</Text> : null}
    {!availability ? (
      <Text variant="caption" color={colours.error.base.value}>
        {translationStrings.outOfStockTitle}
      </Text>
    ) : isAvailableIn1Hour ? (
      <Tag size="small" theme="brandDark" label={availability} />
    ) : (
      <Text variant="caption" bold>
        {availability}
      </Text>
    )}
  </View>
)

import { View } from '../view/view'
import { TickLine } from './parts/tick-line'

export type BasketSummaryItemFooterProps = {
  clickAndCollect?: boolean | undefined
  delivery?: boolean | undefined
  translationStrings: { clickAndCollect: string; delivery: string }
}

/** The ways in which a basket line can be had. */
export const BasketSummaryItemFooter = ({
  clickAndCollect,
  delivery,
  translationStrings: words,
}: BasketSummaryItemFooterProps) => (
  <View row wrap columnGap="md" rowGap="xxs">
    {clickAndCollect ? <TickLine label={words.clickAndCollect} /> : null}
    {delivery ? <TickLine label={words.delivery} /> : null}
  </View>
)

import { colours } from '../../../tokens/colours'
import { Text } from '../../text/text'

type HeadlineProps = {
  discountDescription?: string | undefined
  discountTarget?: string | undefined
  muted?: boolean
}

const { ash } = colours.neutral

/** What a coupon saves, and on what. */
export const Headline = ({ discountDescription, discountTarget, muted = false }: HeadlineProps) => (
  <Text
    variant="caption"
    bold
    numberOfLines={3}
    maxFontSizeMultiplier={1.1}
    color={muted ? ash.value : colours.brand.dark.value}
    style={{ flex: 1 }}
  >
    <Text
      variant="caption"
      bold
      maxFontSizeMultiplier={1.1}
      color={muted ? ash.value : colours.promotion.base.value}
    >
      {discountDescription}
    </Text>{' '}
    {discountTarget}
  </Text>
)

import { getTheme, Text } from '@/components/design-system'

import { TileFrame, type MarketingBlockProps } from './tile-frame'

/** A tile headed by one or two lines of words. */
export function TextHeaderMarketingBlock({ data, short = false }: MarketingBlockProps) {
  const { title, body } = getTheme(data.theme, data.themeVariant)
  const { primaryHeader, secondaryHeader, description } = data
  const maxWidth = short ? '50%' : '100%'
  const heading = {
    type: 'brand',
    variant: short ? 'subheading' : 'heading_2',
    color: title.value,
    style: short ? { maxWidth, lineHeight: 22 } : { maxWidth },
  } as const
  return (
    <TileFrame data={data} short={short} testID="text-header-marketing-block">
      <Text {...heading}>{primaryHeader}</Text>
      {secondaryHeader ? (
        <Text {...heading} testID="heading-line-two">
          {secondaryHeader}
        </Text>
      ) : null}
      <Text
        variant="caption"
        color={body.value}
        // Three lines leave room for the button.
        numberOfLines={short ? 3 : undefined}
        style={{ maxWidth, marginTop: short ? 4 : secondaryHeader ? 12 : 20 }}
      >
        {description}
      </Text>
    </TileFrame>
  )
}

import { colours } from '../../tokens/colours'
import type { SpacingToken } from '../../tokens/spacing'
import { Stack } from '../stack/stack'
import { Text, type TextProps } from '../text/text'

export type HeaderSummaryProps = {
  heading: string
  subheading?: string | undefined
  center?: boolean | undefined
  marginBottom?: SpacingToken | undefined
  textAlign?: TextProps['textAlign']
  textColour?: string | undefined
}

/** A brand heading with an optional line under it. */
export const HeaderSummary = ({
  heading,
  subheading,
  center,
  marginBottom,
  textAlign = 'left',
  textColour = colours.brand.dark.value,
}: HeaderSummaryProps) => (
  <Stack spacing="md" center={center} marginBottom={marginBottom}>
    <Text accessibilityRole="header" type="brand" variant="heading_2" color={textColour}>
      {heading}
    </Text>
    {subheading ? (
      <Text
        testID="header-summary-subheading"
        color={textColour}
        textAlign={textAlign}
        style={{ paddingRight: 16 }}
      >
        {subheading}
      </Text>
    ) : null}
  </Stack>
)

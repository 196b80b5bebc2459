import { colours, Text, type TextProps } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { Trans, type TransProps } from '@/i18n/trans'

type RichTextProps = TextProps & { i18nKey: TextKey; values?: NonNullable<TransProps['values']> }

/** A text that names the insurer in its own colour, and may stress a few words. */
export const RichText = ({ i18nKey, values, style, ...look }: RichTextProps) => (
  <Text {...look} style={style}>
    <Trans
      i18nKey={i18nKey}
      {...(values && { values })}
      components={{
        Blue: <Text {...look} accessibilityRole={undefined} bold color={colours.petplan.base.value} />,
        Bold: <Text {...look} accessibilityRole={undefined} bold />,
      }}
    />
  </Text>
)

/** The title of a band. */
export const RichHeading = (props: RichTextProps) => (
  <RichText type="brand" variant="heading_2" textAlign="center" accessibilityRole="header" {...props} />
)

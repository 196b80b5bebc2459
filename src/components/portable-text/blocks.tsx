/*
 * Draws blocks of rich text in the look of their style, with one component for all known styles
 * and a centred variant. The block's text style also goes into `SurroundingText`, where the marks
 * inside pick it up.
 */
import type { PortableTextBlockComponent } from '@portabletext/react'

import { Text } from '@/components/design-system'

import { blockStyles, SurroundingText, textStyles, type BlockStyle } from './styles'

/**
 * Looks at own keys only, so an inherited name such as `toString` doesn't pass for a style.
 */
const isKnown = (style: string): style is BlockStyle => Object.hasOwn(blockStyles, style)

const drawBlock =
  (textAlign?: 'center'): PortableTextBlockComponent =>
  ({ value, children }) => {
    // A missing or unknown style becomes `normal`, which also keeps the header role from an
    // unknown `h7`.
    const style = value.style && isKnown(value.style) ? value.style : 'normal'
    return (
      <SurroundingText value={textStyles[style]}>
        <Text
          style={blockStyles[style]}
          textAlign={textAlign}
          accessibilityRole={/^h\d$/.test(style) ? 'header' : undefined}
        >
          <Text style={textStyles[style]}>{children}</Text>
        </Text>
      </SurroundingText>
    )
  }

export const DefaultBlock = drawBlock()
/** For a text that stands centred as a whole. */
export const CentredBlock = drawBlock('center')

export const defaultBlockStyles: Record<BlockStyle, PortableTextBlockComponent> = {
  normal: DefaultBlock,
  blockquote: DefaultBlock,
  h1: DefaultBlock,
  h2: DefaultBlock,
  h3: DefaultBlock,
  h4: DefaultBlock,
  h5: DefaultBlock,
  h6: DefaultBlock,
}

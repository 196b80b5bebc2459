import type { PortableTextBlockComponent } from '@portabletext/react'

import { Text } from '@/components/design-system'

import { blockStyles, SurroundingText, textStyles, type BlockStyle } from './styles'

const isKnown = (style: string): style is BlockStyle => Object.hasOwn(blockStyles, style)

export const DefaultBlock: PortableTextBlockComponent = ({ value, children }) => {
  const style = value.style && isKnown(value.style) ? value.style : 'normal'
  return (
    <SurroundingText value={textStyles[style]}>
      <Text style={blockStyles[style]} accessibilityRole={/^h\d$/.test(style) ? 'header' : undefined}>
        <Text style={textStyles[style]}>{children}</Text>
      </Text>
    </SurroundingText>
  )
}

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

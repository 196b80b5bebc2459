/*
 * Draws the marks on words within a block, such as emphasis, code and links. Each goes through
 * `Marked`, which lays the look of the mark over the text style of the surrounding block.
 */
import type { PortableTextMarkComponent } from '@portabletext/react'
import { use, type ReactNode } from 'react'
import { Linking } from 'react-native'

import { colours, Text, type TextProps } from '@/components/design-system'

import { markStyles, SurroundingText } from './styles'

/**
 * Takes the rejection when an address can't be opened, so that it doesn't go unhandled.
 */
const ignore = () => undefined

function Marked({ children, style, ...look }: TextProps & { children?: ReactNode }) {
  const surrounding = use(SurroundingText)
  // The mark's own style comes last and wins where both set the same property.
  return (
    <Text {...look} style={[surrounding, style]}>
      {children}
    </Text>
  )
}

const Link: PortableTextMarkComponent = ({ children, value }) => {
  // Without an `href` the words stay underlined, but have no link role and no press.
  const href = (value as { href?: string } | undefined)?.href
  return (
    <Marked
      underline
      accessibilityRole={href ? 'link' : undefined}
      onPress={href ? () => void Linking.openURL(href).catch(ignore) : undefined}
    >
      {children}
    </Marked>
  )
}

export const defaultMarks: Record<string, PortableTextMarkComponent> = {
  em: ({ children }) => <Marked italic>{children}</Marked>,
  strong: ({ children }) => <Marked bold>{children}</Marked>,
  code: ({ children }) => (
    <Marked color={colours.neutral.smoke.value} style={markStyles.code}>
      {children}
    </Marked>
  ),
  underline: ({ children }) => <Marked underline>{children}</Marked>,
  'strike-through': ({ children }) => <Marked style={markStyles['strike-through']}>{children}</Marked>,
  link: Link,
}

import { ScrollView, type TextStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { Stack } from '../stack/stack'
import { Text, type TextProps } from '../text/text'
import { View } from '../view/view'
import { parseMarkdown, type Block, type Run } from './parts/parse-markdown'

export type MarkdownProps = {
  content?: string
  /** Given the address of a pressed link. */
  onLink?: (href: string) => void
}

const { action, brand, neutral, promotion } = colours
const charcoal = neutral.charcoal.value
const codeStyle: TextStyle = {
  fontFamily: 'Courier',
  fontWeight: '500',
  backgroundColor: neutral.snow.value,
}

const headings: Record<number, TextProps> = {
  1: { variant: 'heading_1', color: brand.base.value, bold: true },
  2: { variant: 'heading_2', color: brand.dark.value },
}

const runLook: Record<NonNullable<Run['mark']>, TextProps> = {
  strong: { color: action.base.value, bold: true },
  em: { color: promotion.hover.value, italic: true },
  code: { color: charcoal, style: codeStyle },
  link: { color: charcoal, underline: true, accessibilityRole: 'link' },
}

/** Text in Markdown, in the colours of the design system. */
export const Markdown = ({ content = '', onLink }: MarkdownProps) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <Stack spacing="md">
      {parseMarkdown(content).map((block, index) => (
        <Paragraph key={index} block={block} onLink={onLink} />
      ))}
    </Stack>
  </ScrollView>
)

type Inner = { onLink: MarkdownProps['onLink'] }

const Words = ({ runs, onLink, ...look }: Inner & TextProps & { runs: Run[] }) => (
  <Text color={charcoal} {...look}>
    {runs.map(({ text, mark, href }, index) =>
      mark ? (
        <Text
          key={index}
          variant={look.variant}
          {...runLook[mark]}
          onPress={href === undefined ? undefined : () => onLink?.(href)}
        >
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
)

function Paragraph({ block, onLink }: Inner & { block: Block }) {
  switch (block.type) {
    case 'heading':
      return (
        <Words
          runs={block.runs}
          onLink={onLink}
          accessibilityRole="header"
          {...(headings[block.level] ?? { variant: 'heading_3' })}
        />
      )
    case 'paragraph':
      return <Words runs={block.runs} onLink={onLink} />
    case 'quote':
      return (
        <View row>
          <View width={3} height="100%" marginRight={15} bgColor={neutral.snow.value} />
          <View flexS>
            <Words runs={block.runs} onLink={onLink} />
          </View>
        </View>
      )
    case 'item':
      return (
        <View row gap="sm">
          <Text color={charcoal}>{block.label}</Text>
          <View flexS>
            <Words runs={block.runs} onLink={onLink} />
          </View>
        </View>
      )
    case 'code':
      return <Text style={[codeStyle, { padding: 8 }]}>{block.text}</Text>
    case 'row':
      return (
        <View row bgColor={block.isHeader ? neutral.smoke.value : undefined}>
          {block.cells.map((cell, index) => (
            <View key={index} flex padding="sm">
              <Words runs={cell} onLink={onLink} bold={block.isHeader} />
            </View>
          ))}
        </View>
      )
  }
}

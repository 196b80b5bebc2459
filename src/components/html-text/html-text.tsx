import type { StyleProp, TextStyle } from 'react-native'

import { Text } from '@/components/design-system'

import { readHtml } from './read-html'

type Props = { text: string | undefined; style?: StyleProp<TextStyle> }

/** A text from the server: its HTML shows as bold, underlined and italic words, paragraphs and lists. */
export const HTMLText = ({ text, style }: Props) => (
  <Text style={style}>
    {readHtml(text ?? '').map(({ text: words, ...look }, index) =>
      Object.keys(look).length ? (
        <Text key={index} {...look} style={style}>
          {words}
        </Text>
      ) : (
        words
      ),
    )}
  </Text>
)

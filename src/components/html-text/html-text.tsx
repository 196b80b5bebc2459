import type { StyleProp, TextStyle } from 'react-native'

import { Text } from '@/components/design-system'
import { Trans } from '@/i18n/trans'

export const stripLineBreaks = (text: string) => text.replace(/<br\s*\/?>/gi, '\n')

type Props = { text: string; style?: StyleProp<TextStyle> }

/** A text with a few inline tags: bold, underlined, italic and line breaks. */
export const HTMLText = ({ text, style }: Props) => (
  <Text style={style}>
    <Trans
      i18nKey="Common.html"
      values={{ text: stripLineBreaks(text) }}
      components={{
        b: <Text bold style={style} />,
        strong: <Text bold style={style} />,
        u: <Text underline style={style} />,
        i: <Text italic style={style} />,
      }}
    />
  </Text>
)

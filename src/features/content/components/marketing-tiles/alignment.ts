import type { TextStyle, ViewStyle } from 'react-native'

type Alignment = {
  items: NonNullable<ViewStyle['alignItems']>
  text: TextStyle['textAlign']
  button: ViewStyle
}

const alignments: Record<string, Alignment> = {
  Left: { items: 'flex-start', text: 'left', button: { bottom: 16, left: 16 } },
  Center: { items: 'center', text: 'center', button: { bottom: 16 } },
  Right: { items: 'flex-end', text: 'right', button: { bottom: 16, right: 16 } },
}

/** Where a tile puts its words and its button. */
export const alignmentOf = (name = 'Left'): Alignment =>
  alignments[name] ?? { items: 'flex-start', text: 'left', button: { bottom: 16 } }

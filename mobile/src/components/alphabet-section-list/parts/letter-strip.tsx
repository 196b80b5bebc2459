import { ScrollView } from 'react-native'

import { Text } from '../../text/text'

type LetterStripProps = { letters: string[]; onPress: (index: number) => void }

/** The row of letters that jumps to their groups. */
export const LetterStrip = ({ letters, onPress }: LetterStripProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    accessibilityRole="menu"
    style={{ flexGrow: 0, flexShrink: 0, marginBottom: 40 }}
  >
    {letters.map((letter, index) => (
      <Text
        key={letter}
        variant="heading_3"
        type="brand"
        accessible
        accessibilityRole="menuitem"
        onPress={() => onPress(index)}
        style={{ paddingHorizontal: 6, paddingVertical: 8, minWidth: 32, textAlign: 'center' }}
      >
        {letter}
      </Text>
    ))}
  </ScrollView>
)

import { colours } from '../../../tokens/colours'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { AlphabetSection } from '../group-words-by-letter'

type LetterGroupProps<Name extends { name: string }> = {
  group: AlphabetSection<Name>
  onItemPress: (item: Name) => void
}

export const LetterGroup = <Name extends { name: string }>({
  group,
  onItemPress,
}: LetterGroupProps<Name>) => (
  <View row>
    <View width={50} paddingLeft="xs">
      <Text variant="heading_2" type="brand" accessibilityRole="header" color={colours.brand.base.value}>
        {group.letter}
      </Text>
    </View>
    <View flex role="list">
      {group.data.map((item) => (
        <View key={item.name} role="listitem" paddingLeft="xxl" paddingBottom="xs">
          <Text onPress={() => onItemPress(item)}>{item.name}</Text>
        </View>
      ))}
    </View>
  </View>
)

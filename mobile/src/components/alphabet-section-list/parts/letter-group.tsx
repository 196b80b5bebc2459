import { colours } from '../../../tokens/colours'
import { linkOrButton } from '../../../utilities/link-or-button'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { AlphabetSectionListProps } from '../alphabet-section-list'
import type { AlphabetSection } from '../group-words-by-letter'

type LetterGroupProps<Name extends { name: string }> = Pick<
  AlphabetSectionListProps<Name>,
  'onItemPress' | 'hrefOf'
> & { group: AlphabetSection<Name> }

export const LetterGroup = <Name extends { name: string }>({
  group,
  onItemPress,
  hrefOf,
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
          <Text {...linkOrButton(hrefOf?.(item), () => onItemPress(item))}>{item.name}</Text>
        </View>
      ))}
    </View>
  </View>
)

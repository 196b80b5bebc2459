import { Text } from '../text/text'
import { View } from '../view/view'
import { colours } from '../../tokens/colours'
import { Icon, type IconName } from './icon'
import { drawings } from './parts/drawings'
import { glyphs } from './parts/glyphs'

const Sheet = ({ names, width }: { names: string[]; width: number }) => (
  <View row wrap>
    {names.map((name) => (
      <View key={name} width={width} margin="xxs" centerH>
        <View
          height={56}
          center
          padding="xxs"
          bgColor={/Light|Club/.test(name) ? colours.brand.dark.value : undefined}
        >
          <Icon name={name as IconName} {...(name in glyphs ? { width: 24 } : { height: 40 })} />
        </View>
        <Text variant="legal" numberOfLines={1} style={{ fontSize: 9 }}>
          {name}
        </Text>
      </View>
    ))}
  </View>
)

export default [
  { name: 'icons', element: <Sheet names={Object.keys(glyphs)} width={78} /> },
  { name: 'logos, cards and shapes', element: <Sheet names={Object.keys(drawings)} width={150} /> },
  {
    name: 'with a badge, pressable, coloured',
    element: (
      <View row>
        <Icon name="BasketOutline" width={28} badgeLabel="3" />
        <View width={24} />
        <Icon name="InfoOutline" width={24} onPress={() => undefined} accessibilityLabel="About delivery" />
        <View width={24} />
        <Icon name="StarFill" width={24} color={colours.promotion.base.value} />
      </View>
    ),
  },
]

/*
 * Lays out the icons on two sheets, the small glyphs sorted by name and the larger drawings in
 * table order, and adds a row with a badge, a button and a colour. `fit` picks the size of each
 * cell's drawing from its natural box.
 */
import { colours } from '../../tokens/colours'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Icon, type IconName } from './icon'
import { drawings, lateBoxes } from './parts/drawings'
import { glyphs, lateGlyphNames } from './parts/glyphs'

/**
 * Boxes are enough to choose a size, so drawings whose shapes load later can join in.
 */
const logos = { ...drawings, ...lateBoxes }
const isLogo = (name: string): name is keyof typeof logos => name in logos

/** A drawing as large as its cell allows. */
const fit = (name: string) => {
  // One side will do for a glyph: `Icon` works out the other from its natural ratio.
  if (!isLogo(name)) return { width: 24 }
  const { width, height } = logos[name]
  // The cell allows 128 by 48, a ratio of about 2.67. `PetplanLogo`, 72 by 24, has a ratio of 3,
  // so its width is the limit and it becomes 128 by about 43. `Visa`, 48 by 32, has 1.5, so it
  // becomes 72 by 48.
  return width / height > 128 / 48 ? { width: 128 } : { height: 48 }
}

/**
 * Long names get a zero-width space between a small letter and the capital after it, so they can
 * break across lines in a narrow cell.
 */
const Sheet = ({ names, width }: { names: string[]; width: number }) => (
  <View row wrap>
    {names.map((name) => (
      <View key={name} width={width} margin="xxs" centerH>
        <View
          height={56}
          center
          padding="xxs"
          bgColor={/Light|ClubLogo/.test(name) ? colours.brand.dark.value : undefined}
        >
          <Icon name={name as IconName} {...fit(name)} />
        </View>
        <Text variant="legal" style={{ fontSize: 9, lineHeight: 12 }} textAlign="center">
          {name.replace(/[a-z](?=[A-Z])/g, '$&\u200B')}
        </Text>
      </View>
    ))}
  </View>
)

export default [
  { name: 'icons', element: <Sheet names={[...Object.keys(glyphs), ...lateGlyphNames].sort()} width={70} /> },
  { name: 'logos, cards and shapes', element: <Sheet names={Object.keys(logos)} width={140} /> },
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

import { View } from '../view/view'
import { AlphabetSectionList } from './alphabet-section-list'
import { groupWordsByLetter } from './group-words-by-letter'

const starts = [
  'Acorn',
  'Bark',
  'Bramble',
  'Clover',
  'Dapple',
  'Ember',
  'Fern',
  'Golden',
  'Harbour',
  'Ivy',
  'Juniper',
  '4',
]
const ends = [' and Co', 'well', ' Pets', 'field', ' Kitchen', 'wood', ' Treats', ' Naturals']
const brands = groupWordsByLetter(starts.flatMap((start) => ends.map((end) => start + end)))

export default [
  {
    name: 'brands',
    element: (
      <View height={420}>
        <AlphabetSectionList data={brands} onItemPress={() => undefined} />
      </View>
    ),
  },
]

import { colours } from '../../tokens/colours'
import { Text } from '../text/text'
import { TwoPaneRow } from './two-pane-row'

export default [
  {
    name: 'with a gap',
    element: (
      <TwoPaneRow
        gap={12}
        paddingVertical="lg"
        bgColorLeft={colours.categories.whale.value}
        bgColorRight={colours.categories.labrador.value}
        leftComponent={<Text bold>4 years</Text>}
        rightComponent={<Text bold>12.5 kg</Text>}
      />
    ),
  },
]

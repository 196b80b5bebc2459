import { Text } from '../text/text'
import { TextLink } from './text-link'

const nothing = () => undefined

export default [
  { name: 'alone', element: <TextLink onPress={nothing}>Terms and conditions</TextLink> },
  {
    name: 'within a sentence',
    element: (
      <Text>
        Read our <TextLink onPress={nothing}>privacy policy</TextLink> first.
      </Text>
    ),
  },
]

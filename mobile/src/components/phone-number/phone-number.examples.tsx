import { Text } from '../text/text'
import { PhoneNumber } from './phone-number'

const number = {
  phoneNumber: '0117 496 0123',
  translationStrings: { callAccessibilityLabel: 'Call this store on 0117 496 0123' },
}

export default [
  {
    name: 'with an icon, in a sentence',
    element: (
      <>
        <PhoneNumber {...number} icon="CallOutline" bold />
        <Text variant="caption">
          Questions? Call us on <PhoneNumber {...number} bold underline={false} /> any day.
        </Text>
      </>
    ),
  },
]

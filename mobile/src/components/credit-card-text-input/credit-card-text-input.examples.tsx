import { Held } from '../../example-tools/held'
import { CreditCardTextInput } from './credit-card-text-input'

export default [
  {
    name: 'shows the scheme from the fourth digit',
    element: (
      <Held start="">
        {(value, change) => (
          <CreditCardTextInput
            translationStrings={{ label: 'Card number' }}
            keyboardType="number-pad"
            value={value}
            onChangeText={change}
          />
        )}
      </Held>
    ),
  },
]

import { Held } from '../../example-tools/held'
import { PasswordInput } from './password-input'

export default [
  {
    name: 'masked',
    element: (
      <Held start="good-dog-2024">
        {(value, change) => <PasswordInput value={value} onChangeText={change} />}
      </Held>
    ),
  },
]

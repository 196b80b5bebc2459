import { Held } from '../../example-tools/held'
import { QuantityPicker } from './quantity-picker'

export default [
  {
    name: 'with a hint',
    element: (
      <Held start={2}>
        {(value, change) => <QuantityPicker value={value} onChange={change} onInfoPress={() => undefined} />}
      </Held>
    ),
  },
]

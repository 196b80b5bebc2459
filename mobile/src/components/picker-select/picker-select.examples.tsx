import { Held } from '../../example-tools/held'
import { PickerSelect } from './picker-select'
import type { PickerValue } from './types'

const orders = ['Relevance', 'Price: low to high', 'Price: high to low', 'Top rated']
const items = orders.map((label) => ({ label, value: label }))

export default [
  {
    name: 'choosing',
    element: (
      <Held<PickerValue> start="Relevance">
        {(value, change) => <PickerSelect items={items} value={value} onValueChange={change} />}
      </Held>
    ),
  },
  {
    name: 'placeholder, disabled',
    element: (
      <>
        <PickerSelect items={items} placeholder="Sort by" />
        <PickerSelect items={items} value="Top rated" disabled />
      </>
    ),
  },
]

import { Held } from '../../example-tools/held'
import { RadioGroup } from './radio-group'

const options = ['Every 2 weeks', 'Every month', 'Every 6 weeks']

export default [
  {
    name: 'choosing',
    element: (
      <Held start="Every month">
        {(value, change) => (
          <RadioGroup accessibilityLabel="How often" options={options} value={value} onChange={change} />
        )}
      </Held>
    ),
  },
  {
    name: 'disabled',
    element: <RadioGroup options={options} value="Every month" onChange={() => undefined} disabled />,
  },
]

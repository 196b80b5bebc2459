/*
 * Shows a counter from 1 to 9. It starts at its minimum, where the minus button is disabled.
 */
import { Held } from '../../example-tools/held'
import { Stepper } from './stepper'

export default [
  {
    name: 'counting',
    element: (
      <Held start={1}>
        {(value, change) => (
          <Stepper value={value} onChange={change} min={1} max={9} accessibilityLabel="bags" />
        )}
      </Held>
    ),
  },
]

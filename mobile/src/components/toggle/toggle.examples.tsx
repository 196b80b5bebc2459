import { Held } from '../../example-tools/held'
import { Stack } from '../stack/stack'
import { Toggle } from './toggle'

export default [
  {
    name: 'on, off, disabled',
    element: (
      <Stack spacing="lg">
        <Held<boolean> start>
          {(on, change) => <Toggle label="Email me offers" toggled={on} onPress={() => change(!on)} />}
        </Held>
        <Toggle label="Off" />
        <Toggle label="On and disabled" toggled disabled />
      </Stack>
    ),
  },
]

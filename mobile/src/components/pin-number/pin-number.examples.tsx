import { Held } from '../../example-tools/held'
import { Button } from '../button/button'
import { PinNumber } from './pin-number'

export default [
  {
    name: 'takes the focus when it appears',
    element: (
      <Held start={false}>
        {(open, change) =>
          open ? (
            <PinNumber onPinChange={() => undefined} onSubmitEditing={() => change(false)} />
          ) : (
            <Button label="Enter your pin" onPress={() => change(true)} />
          )
        }
      </Held>
    ),
  },
]

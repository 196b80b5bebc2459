import { Button } from '../button/button'
import { Switcher } from './switcher'

const buttons = [
  <Button key="shop" label="Shop now" />,
  <Button key="more" variant="outlined" label="Find out more" />,
]

export default [
  {
    name: 'side by side',
    element: (
      <Switcher spacing="lg" breakpoint={0}>
        {buttons}
      </Switcher>
    ),
  },
  {
    name: 'stacked',
    element: (
      <Switcher spacing="lg" breakpoint={9999}>
        {buttons}
      </Switcher>
    ),
  },
]

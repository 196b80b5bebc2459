/*
 * Shows four swatches with green chosen at first. Held keeps the hex text, and `change` takes it
 * straight from `onPress`.
 */
import { Held } from '../../example-tools/held'
import { ColourPicker } from './colour-picker'

const colours = [
  { hex: '#D92A21', label: 'Red' },
  { hex: '#00AA28', label: 'Green' },
  { hex: '#0059AB', label: 'Blue' },
  { hex: '#5537CD', label: 'Purple' },
]

export default [
  {
    name: 'choosing',
    element: (
      <Held start="#00AA28">
        {(hex, change) => <ColourPicker colours={colours} selectedColour={hex} onPress={change} />}
      </Held>
    ),
  },
]

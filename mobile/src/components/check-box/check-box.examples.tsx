/*
 * Shows the plain tick box in its sizes and states, and the swatches with their white special
 * case. The plain ones can be ticked because each is wrapped in its own Held value.
 */
import { Held } from '../../example-tools/held'
import { Stack } from '../stack/stack'
import { CheckBox } from './check-box'
import { ColorCheckBox } from './color-check-box'
import type { CheckBoxProps } from './types'

/**
 * `checked` is only the starting value. The held value and its handler come after the spread, so
 * they win over what the props bring.
 */
const Box = ({ checked = false, ...props }: CheckBoxProps) => (
  <Held start={checked}>
    {(ticked, change) => <CheckBox {...props} checked={ticked} onPress={() => change(!ticked)} />}
  </Held>
)

/**
 * The swatches have a fixed `checked` and no handler, so pressing them changes nothing.
 */
export default [
  {
    name: 'sizes and states',
    element: (
      <Stack spacing="lg">
        <Box label="Keep me up to date with offers, events and tips for my pets by email and text message" />
        <Box label="Ticked" checked variant="caption" />
        <Box label="Small" checked size="sm" />
        <Box label="Solid border" solidBorder />
        <Box label="Disabled" disabled />
        <Box label="Disabled and ticked" disabled checked />
      </Stack>
    ),
  },
  {
    name: 'swatches',
    element: (
      <Stack spacing="lg">
        {['white', '#D92A21', '#0059AB'].map((color) => (
          <ColorCheckBox key={color} color={color} label={color} checked />
        ))}
        <ColorCheckBox color="white" label="white, not ticked" />
      </Stack>
    ),
  },
]

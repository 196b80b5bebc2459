import { Held } from '../../example-tools/held'
import type { PickerValue } from '../picker-select/types'
import { Stack } from '../stack/stack'
import { DropdownField, type DropdownFieldProps } from './dropdown-field'

const options = ['Stockport', 'Macclesfield', 'Wilmslow and Handforth'].map((label) => ({
  label,
  value: label,
}))

const Dropdown = ({ value, ...props }: Omit<DropdownFieldProps, 'options' | 'onValueChange'>) => (
  <Held<PickerValue> start={value}>
    {(chosen, change) => <DropdownField {...props} options={options} value={chosen} onValueChange={change} />}
  </Held>
)

export default [
  {
    name: 'labels, help, error, disabled',
    element: (
      <Stack spacing="lg">
        <Dropdown
          label="Preferred pet care centre"
          placeholder="Choose a centre"
          message="You can change it later"
        />
        <Dropdown label="Centre" labelInline value="Wilmslow and Handforth" />
        <Dropdown label="Centre" labelInline placeholder="Choose a centre" error="Please choose a centre" />
        <Dropdown label="Centre" labelInline value="Stockport" disabled error="Never shown" />
      </Stack>
    ),
  },
]

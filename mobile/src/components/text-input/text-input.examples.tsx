import { Held } from '../../example-tools/held'
import { Stack } from '../stack/stack'
import { TextInput } from './text-input'
import type { TextInputProps } from './types'

const Field = ({ value = '', ...props }: Omit<TextInputProps, 'onChangeText'>) => (
  <Held start={value}>{(text, change) => <TextInput {...props} value={text} onChangeText={change} />}</Held>
)

export default [
  {
    name: 'empty, filled, required',
    element: (
      <Stack spacing="lg">
        <Field label="First name" />
        <Field label="Last name" value="Okonkwo-Featherstonehaugh" required />
        <Field
          label="Find your address"
          leftIconName="SearchOutline"
          supportingText="Start with your postcode"
        />
      </Stack>
    ),
  },
  {
    name: 'error, success, disabled, read only, loading',
    element: (
      <Stack spacing="lg">
        <Field label="Email" value="sam@example" error="Please enter a valid email address" required />
        <Field label="Postcode" value="SK9 3RN" success="We deliver to this address" />
        <Field label="Membership number" value="6335 0012 3456" disabled error="Never shown" required />
        <Field label="Town" value="Wilmslow" editable={false} success="Found from your postcode" />
        <Field label="Voucher code" value="PAWS10" loading />
      </Stack>
    ),
  },
]

import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useForm } from 'react-hook-form'

import { Button } from '@/components/design-system'
import { createPersonalDetailsSchema, formResolver } from '@/validation/schemas'

import { ControlledInput } from './controlled-input'

const submit = jest.fn()

function Form() {
  const { control, handleSubmit, setFocus } = useForm({
    resolver: formResolver(createPersonalDetailsSchema),
    defaultValues: { lastName: 'Hart' },
    mode: 'onTouched',
  })
  return (
    <>
      <ControlledInput
        control={control}
        fieldName="firstName"
        label="First name"
        onSubmitEditing={() => setFocus('mobileNumber')}
      />
      <ControlledInput
        control={control}
        fieldName="mobileNumber"
        label="Mobile number"
        updateValue={(text) => text.replace(/\D/g, '')}
      />
      <Button label="Save" onPress={() => void handleSubmit(submit)()} />
    </>
  )
}

const inFours = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(.{4})(?=.)/, '$1 ')

function NumberForm() {
  const { control } = useForm({ defaultValues: { number: '' } })
  return <ControlledInput control={control} fieldName="number" label="Number" updateValue={inFours} />
}

test.each([
  ['a digit deleted', '1234 5678', 6, '{Backspace}', '1234 |678'],
  ['a digit typed', '1234 567', 2, '9', '129|3 4567'],
  ['one more than there is room for', '1234 5678', 2, '9', '12|34 5678'],
  ['a letter', '1234 567', 6, 'x', '1234 5|67'],
  ['a blank deleted', '1234 5678', 5, '{Backspace}', '1234| 5678'],
  ['a blank deleted ahead', '1234 5678', 4, '{Delete}', '1234 |5678'],
])('the cursor stays behind the same digit: %s', async (_, text, place, keys, expected) => {
  const user = userEvent.setup()
  render(<NumberForm />)
  const input = screen.getByLabelText<HTMLInputElement>('Number')
  await user.type(input, text)
  await user.type(input, keys, { initialSelectionStart: place, initialSelectionEnd: place })
  const cursor = input.selectionStart ?? 0
  expect(`${input.value.slice(0, cursor)}|${input.value.slice(cursor)}`).toBe(expected)
})

test('a form hears what is typed, and its messages show at the fields', async () => {
  const user = userEvent.setup()
  render(<Form />)
  const name = screen.getByLabelText(/First name/)
  const phone = screen.getByLabelText<HTMLInputElement>(/Mobile number/)
  expect(phone.value).toBe('')

  await user.type(name, 'J')
  await user.tab()
  expect(await screen.findByText('Please enter a first name.')).toBeTruthy()
  await user.type(name, 'Jo{Enter}')
  await waitFor(() => expect(screen.queryByText('Please enter a first name.')).toBeNull())
  expect(document.activeElement).toBe(phone)

  await user.type(phone, '07123 456-789')
  expect(phone.value).toBe('07123456789')
  await user.click(screen.getByText('Save'))
  expect(submit.mock.calls[0]?.[0]).toEqual({
    firstName: 'Jo',
    lastName: 'Hart',
    mobileNumber: '07123456789',
  })
})

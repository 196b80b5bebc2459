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

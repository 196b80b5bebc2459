import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { Held } from '../../example-tools/held'
import { CreditCardTextInput } from '../credit-card-text-input/credit-card-text-input'
import { PasswordInput } from '../password-input/password-input'
import { PinNumber } from '../pin-number/pin-number'
import { QuantityPicker } from '../quantity-picker/quantity-picker'
import { TextInput } from './text-input'

const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name)

test('hands on a trimmed text at submit and leaves the field as typed', async () => {
  const submitted: string[] = []
  render(
    <Held start="">
      {(value, change) => (
        <TextInput
          label="Town"
          value={value}
          onChangeText={change}
          onSubmitEditing={({ nativeEvent }) => submitted.push(nativeEvent.text)}
        />
      )}
    </Held>,
  )
  await userEvent.type(field('Town'), '  Leeds {Enter}')
  expect(submitted).toEqual(['Leeds'])
  expect(field('Town').value).toBe('  Leeds ')
})

test('the cross tells its press before the field is emptied', async () => {
  const calls: string[] = []
  render(
    <TextInput
      value="PAWS10"
      onClearPress={() => calls.push('clear')}
      onChangeText={(text) => calls.push(`text "${text}"`)}
    />,
  )
  await userEvent.click(screen.getByLabelText('Clear input'))
  expect(calls).toEqual(['clear', 'text ""'])
})

test('a disabled field hides its error and its cross; a read-only one keeps its message', () => {
  const { rerender } = render(
    <TextInput label="Email" value="a" onChangeText={() => undefined} disabled error="Wrong" />,
  )
  expect(screen.queryByText('Wrong')).toBeNull()
  expect(screen.queryByLabelText('Clear input')).toBeNull()
  rerender(
    <TextInput label="Email" value="a" onChangeText={() => undefined} editable={false} error="Wrong" />,
  )
  expect(screen.queryByText('Wrong')).not.toBeNull()
  expect(screen.queryByLabelText('Clear input')).toBeNull()
})

test('the eye shows and hides the password', async () => {
  render(<PasswordInput value="good dog" onChangeText={() => undefined} />)
  await userEvent.click(screen.getByLabelText('Show password'))
  expect(field('Password').type).toBe('text')
  await userEvent.click(screen.getByLabelText('Hide password'))
  expect(field('Password').type).toBe('password')
})

test('a card number tells its scheme on every edit', async () => {
  const schemes: unknown[] = []
  render(
    <Held start="">
      {(value, change) => (
        <CreditCardTextInput
          translationStrings={{ label: 'Card number' }}
          value={value}
          onChangeText={change}
          onCreditCardDetection={(scheme) => schemes.push(scheme)}
        />
      )}
    </Held>,
  )
  await userEvent.type(field('Card number'), '37145')
  expect(schemes).toEqual([undefined, undefined, undefined, 'AmericanExpress', 'AmericanExpress'])
})

test('a quantity takes digits only, and nothing counts as 0', async () => {
  const quantities: number[] = []
  render(
    <Held start={7}>
      {(value, change) => (
        <QuantityPicker
          value={value}
          onChange={(quantity) => {
            quantities.push(quantity)
            change(quantity)
          }}
        />
      )}
    </Held>,
  )
  const input = field('Enter quantity')
  await userEvent.type(input, '.')
  await userEvent.clear(input)
  await userEvent.type(input, '-', { initialSelectionStart: 0, initialSelectionEnd: 0 })
  await userEvent.type(input, '5')
  expect(quantities).toEqual([0, 5])
})

test('a pin shows the last digit, goes back, and is handed in whole only', async () => {
  const pins: string[] = []
  const submitted: string[] = []
  render(<PinNumber onPinChange={(pin) => pins.push(pin)} onSubmitEditing={(pin) => submitted.push(pin)} />)
  field('Enter your pin').focus()
  await userEvent.keyboard('1x23')
  expect(screen.queryByText('3')).not.toBeNull()
  expect(screen.queryByText('2')).toBeNull()
  await userEvent.keyboard('{Enter}{Backspace}')
  expect(submitted).toEqual([])
  expect(screen.getAllByTestId('pinNumber_hollow_circle')).toHaveLength(2)
  await userEvent.keyboard('456{Enter}')
  expect(pins).toEqual(['1', '12', '123', '124', '1245'])
  expect(submitted).toEqual(['1245'])
})

/*
 * Tests the combobox through its roles, as a browser user meets it: when the list opens and
 * closes, how the arrow keys move, when the error shows and what a press outside does. The text
 * lives in Held, so each edit or pick goes out through a handler and comes back as `value`.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { Held } from '../../example-tools/held'
import { Combobox } from './combobox'
import type { ComboboxProps } from './types'

const breeds = ['Beagle', 'Border Collie', 'Boxer']

/**
 * Offers all three breeds whatever the text is, so a missing list means that it is closed. The
 * props come last and can replace any default.
 */
const Breeds = (props: Partial<ComboboxProps>) => (
  <Held start="">
    {(value, change) => (
      <Combobox
        value={value}
        onChangeText={change}
        options={breeds.map((label) => ({ label, onPress: () => change(label) }))}
        {...props}
      />
    )}
  </Held>
)
const input = () => screen.getByRole<HTMLInputElement>('combobox')
/**
 * Uses a query that returns an empty array, since several tests expect no rows.
 */
const options = () => screen.queryAllByRole('option')

test('the list needs a text, and a pick closes it', async () => {
  render(<Breeds />)
  await userEvent.click(input())
  // The focus alone isn't enough while the text is empty; one letter is.
  expect(options()).toHaveLength(0)
  await userEvent.type(input(), 'b')
  await userEvent.click(screen.getByText('Boxer'))
  expect(input().value).toBe('Boxer')
  expect(options()).toHaveLength(0)
})

test('arrow keys reach a row, Enter picks it and Escape closes the list', async () => {
  render(<Breeds valueLengthBeforeSuggestions={0} />)
  // With a minimum length of 0 the list opens on the empty field. The first arrow reaches Beagle
  // and the second Border Collie.
  await userEvent.type(input(), '{ArrowDown}{ArrowDown}{Enter}')
  expect(input().value).toBe('Border Collie')
  await userEvent.click(input())
  await userEvent.click(screen.getByText('Boxer'))
  // The keys go on from the present choice, wherever they were last.
  await userEvent.type(input(), '{ArrowDown}{Enter}')
  // Boxer is the last row, so one step down wraps round to Beagle. Going on from Border Collie
  // would have given Boxer.
  expect(input().value).toBe('Beagle')
  // The rows aren't filtered here, so it is Escape that removes them, not a text without matches.
  await userEvent.type(input(), '{Backspace}{Escape}')
  expect(options()).toHaveLength(0)
})

test('a text that is typed on begins with its first match, or has none', async () => {
  // The first name is contained in the second, so the full text "Dachshund" still leaves two rows.
  const known = ['Dachshund', 'Dachshund (Miniature)']
  render(
    <Held start="">
      {(value, change) => (
        <Combobox
          value={value}
          onChangeText={change}
          options={known
            .filter((label) => label.includes(value))
            .map((label) => ({ label, onPress: () => change(label) }))}
        />
      )}
    </Held>,
  )
  // The arrow must land on the first row although the typed text already equals it; a step past it
  // would pick the miniature one.
  await userEvent.type(input(), 'Dachshund{ArrowDown}{Enter}')
  expect(input().value).toBe('Dachshund')
  await userEvent.type(input(), 'x')
  expect(input().value).toBe('Dachshundx')
  expect(options()).toHaveLength(0)
})

// Starts with an empty text, so no list shows and the error is visible; typing one letter swaps
// the two.
test('the error waits while the list shows; "always" keeps the list without the focus', async () => {
  render(<Breeds error="Choose a breed" optionsDisplayMode="always" />)
  expect(screen.queryByText('Choose a breed')).not.toBeNull()
  await userEvent.type(input(), 'b')
  // Tab moves the focus away without a press outside, which leaves the list open in this mode.
  await userEvent.tab()
  expect(document.activeElement).not.toBe(input())
  expect(options()).toHaveLength(3)
  expect(screen.queryByText('Choose a breed')).toBeNull()
})

test('a press outside closes the list and is reported', async () => {
  const outside = jest.fn()
  render(
    <>
      <Breeds optionsDisplayMode="always" onOutsidePress={outside} />
      <button>Elsewhere</button>
    </>,
  )
  await userEvent.type(input(), 'b')
  // Clicking and typing in the field itself must not count as a press outside.
  expect(outside).not.toHaveBeenCalled()
  await userEvent.click(screen.getByText('Elsewhere'))
  expect(outside).toHaveBeenCalledTimes(1)
  expect(options()).toHaveLength(0)
})

/*
 * Checks that tick boxes, radios and switches behave alike in a browser: they tell their state,
 * and each pointer or key press counts once. Further tests cover other pressable roles, fields
 * nested in an option, and the search in a list of tick boxes. Keyboard pressing is set up before
 * each test and taken down after it.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Pressable } from 'react-native'

import { CheckBoxList } from '../check-box-list/check-box-list'
import { CheckBox } from '../check-box/check-box'
import { ExpandableRadio } from '../expandable-radio/expandable-radio'
import { RadioButton } from '../radio-button/radio-button'
import { pressByKeyboard } from '../theme-provider/parts/press-by-keyboard'
import { Toggle } from '../toggle/toggle'

/**
 * Holds what `pressByKeyboard` returned, so that each test undoes its own set-up and no listener
 * carries over to count a press twice.
 */
let stopPressing: () => void
beforeEach(() => {
  stopPressing = pressByKeyboard()
})
afterEach(() => stopPressing())

/**
 * Each row pairs the expected role with a function that draws the control switched on. Two rows
 * share the radio role because two components draw one.
 */
const controls = [
  [
    'checkbox',
    (press: () => void, disabled: boolean) => <CheckBox checked disabled={disabled} onPress={press} />,
  ],
  [
    'radio',
    (press: () => void, disabled: boolean) => (
      <RadioButton value="Cat" selected disabled={disabled} onChange={press} />
    ),
  ],
  [
    'radio',
    (press: () => void, disabled: boolean) => (
      <ExpandableRadio label="Card" selected disabled={disabled} onPress={press} />
    ),
  ],
  [
    'switch',
    (press: () => void, disabled: boolean) => <Toggle toggled disabled={disabled} onPress={press} />,
  ],
] as const

test.each(controls)(
  'a %s tells its state and is pressed once by pointer, space and Enter',
  async (role, draw) => {
    const press = jest.fn()
    const { rerender } = render(draw(press, false))
    const control = screen.getByRole(role)
    expect(control.getAttribute('aria-checked')).toBe('true')
    await userEvent.click(control)
    control.focus()
    await userEvent.keyboard(' ')
    await userEvent.keyboard('{Enter}')
    // One press each from the click, the space bar and Enter. A key handled twice would give more
    // than three.
    expect(press).toHaveBeenCalledTimes(3)

    rerender(draw(press, true))
    // The check is turned off because user-event otherwise throws on an element whose style
    // refuses pointer events. The click is then sent, and the count must stay at three.
    await userEvent.click(screen.getByRole(role), { pointerEventsCheck: 0 })
    expect(press).toHaveBeenCalledTimes(3)
  },
)

// Uses a bare Pressable, so the key handling can't come from the choice components.
test.each(['link', 'radio', 'tab'] as const)('any %s is pressed once by space and Enter', async (role) => {
  const press = jest.fn()
  render(
    <Pressable role={role} onPress={press}>
      Here
    </Pressable>,
  )
  screen.getByRole(role).focus()
  await userEvent.keyboard(' ')
  await userEvent.keyboard('{Enter}')
  expect(press).toHaveBeenCalledTimes(2)
})

test('the fields inside a chosen option can be used without pressing the option', async () => {
  const press = jest.fn()
  render(
    <ExpandableRadio label="Card" selected onPress={press}>
      <input aria-label="Number" />
    </ExpandableRadio>,
  )
  // The text holds a space on purpose: a space bar press that bubbles up from the field must not
  // choose the option. Typing also clicks the field first, which must not count either.
  await userEvent.type(screen.getByLabelText('Number'), '4 1')
  expect(press).not.toHaveBeenCalled()
})

test('a list of tick boxes is searched in any letter case', async () => {
  const boxes = ['Barkwell', 'Cloverpaw'].map((label) => ({ label, accessibilityLabel: label }))
  render(
    <CheckBoxList showSearch searchPlaceholder="Find" searchNoResultsMessage="None" checkBoxList={boxes} />,
  )
  await userEvent.type(screen.getByPlaceholderText('Find'), 'CLOVER')
  expect(screen.getAllByRole('checkbox')).toHaveLength(1)
  // Typing goes on from the present text, so the search is now "CLOVERx" and matches nothing.
  await userEvent.type(screen.getByPlaceholderText('Find'), 'x')
  expect(screen.queryByText('None')).not.toBeNull()
  // Clearing empties the search, which brings both boxes back.
  await userEvent.click(screen.getByLabelText('Clear search field'))
  expect(screen.getAllByRole('checkbox')).toHaveLength(2)
})

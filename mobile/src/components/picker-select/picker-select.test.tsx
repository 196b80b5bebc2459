import { act, render, renderHook, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Platform } from 'react-native'

import { DropdownField } from '../dropdown-field/dropdown-field'
import { usePickerSelect } from './hooks/use-picker-select'
import type { PickerValue } from './types'

const items = [
  { label: 'Every week', value: 1, id: 'w' },
  { label: 'Every month', value: 4, id: 'm' },
]

/** The phone's picker, as it behaves on one of the two systems. */
function openPicker(os: 'ios' | 'android', value: PickerValue) {
  jest.replaceProperty(Platform, 'OS', os as 'web')
  const reported: PickerValue[][] = []
  const onValueChange = (...report: PickerValue[]) => reported.push(report)
  const { result } = renderHook(() =>
    usePickerSelect({ items, placeholder: 'How often', value, onValueChange }),
  )
  return { picker: result, reported }
}
afterEach(() => jest.restoreAllMocks())

test('iOS reports the item that the wheel stands on when the panel closes', () => {
  const { picker, reported } = openPicker('ios', 1)
  act(() => picker.current.togglePicker())
  act(() => picker.current.handleValueChange(4, 2))
  expect(reported).toEqual([])
  act(() => picker.current.togglePicker())
  expect(reported).toEqual([[4, 'm']])
})

test('a choice that the owner refused is not reported again', () => {
  const { picker, reported } = openPicker('ios', 1)
  act(() => picker.current.togglePicker())
  act(() => picker.current.handleValueChange(4, 2))
  act(() => picker.current.togglePicker())
  act(() => picker.current.togglePicker())
  act(() => picker.current.togglePicker())
  expect(reported).toEqual([
    [4, 'm'],
    [1, 'w'],
  ])
})

test.each([
  ['a value of no item reports the placeholder', 9, [null, 0]],
  ['no value reports nothing chosen', undefined, [undefined, undefined]],
])('iOS, closed unturned: %s', (_, value, report) => {
  const { picker, reported } = openPicker('ios', value)
  act(() => picker.current.togglePicker())
  act(() => picker.current.togglePicker())
  expect(reported).toEqual([report])
})

test('Android reports each choice once, and none for a press of the field', () => {
  const { picker, reported } = openPicker('android', undefined)
  act(() => picker.current.togglePicker())
  act(() => picker.current.togglePicker())
  act(() => picker.current.handleValueChange(1, 1))
  expect(reported).toEqual([[1, 1]])
})

test('a browser reports the value itself, not its text', async () => {
  const chosen: PickerValue[] = []
  render(
    <DropdownField
      label="How often"
      options={items}
      value={1}
      onValueChange={(value) => chosen.push(value)}
    />,
  )
  await userEvent.selectOptions(screen.getByLabelText('Dropdown field How often'), 'Every month')
  expect(chosen).toEqual([4])
})

test('a long placeholder is cut, its spoken name is not', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const long = 'Choose the centre you like the best'
  render(<DropdownField options={items} placeholder={long} />)
  expect(screen.getByTestId<HTMLInputElement>('text_input').value).toBe('Choose the centre you like th...')
  expect(screen.queryByLabelText(`Dropdown field ${long}`)).not.toBeNull()
  expect(warn).toHaveBeenCalled()
})

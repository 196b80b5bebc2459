import { fireEvent, render, screen } from '@testing-library/react'

import { dragThumb, placeThumbs } from './parts/stops'
import { PriceRangeSlider } from './price-range-slider'
import type { PriceRange } from './types'

jest.mock('./slider', () => ({ Slider: () => null }))

test.each<[string, PriceRange, string, string, PriceRange | undefined]>([
  ['above the highest', [0, 400], 'To:', '500', undefined],
  ['past the other field', [0, 40], 'From:', '50', undefined],
  ['equal to the other field', [0, 40], 'From:', '40', [40, 40]],
  ['emptied', [20, 40], 'From:', '', [0, 40]],
  ['no number', [20, 40], 'From:', '2x', undefined],
])('a typed price, %s', (_, values, label, text, expected) => {
  const onChange = jest.fn()
  const props = { values, min: 0, max: 400, onChange }
  const { rerender } = render(<PriceRangeSlider {...props} />)
  const type = (value: string) => {
    fireEvent.change(screen.getByLabelText(label), { target: { value } })
    fireEvent.blur(screen.getByLabelText(label))
  }
  type(text)
  expect(onChange.mock.calls).toEqual(expected ? [[expected]] : [])

  onChange.mockClear()
  rerender(<PriceRangeSlider {...props} inputsDisabled />)
  type('30')
  expect(onChange).not.toHaveBeenCalled()
})

test('the digits of a price may lie outside the range on their way', () => {
  const onChange = jest.fn()
  render(<PriceRangeSlider values={[20, 80]} min={0} max={120} onChange={onChange} />)
  const field = screen.getByLabelText('To:')
  fireEvent.change(field, { target: { value: '6' } })
  expect(field).toHaveProperty('value', '6')
  fireEvent.change(field, { target: { value: '60' } })
  expect(onChange).not.toHaveBeenCalled()
  fireEvent.blur(field)
  expect(onChange.mock.calls).toEqual([[[20, 60]]])
})

test.each<[PriceRange, number, PriceRange]>([
  [[20, 80], 10, [20, 80]],
  [[15, 200], 10, [0, 400]],
  [[20, 1000], 10, [20, 400]],
  [[40, 40], 10, [40, 400]],
  [[0.3, 0.6], 0.1, [0.3, 0.6]],
])('the thumbs for %j in steps of %d stand at %j', (values, increment, expected) => {
  expect(placeThumbs({ values, min: 0, max: 400, increment })).toEqual(expected)
})

test.each<[string, PriceRange, number, number, PriceRange]>([
  ['the lower thumb follows', [100, 300], 0.2, 0.1, [140, 300]],
  ['the upper one, though the finger began beside it', [100, 300], 0.9, -0.1, [100, 260]],
  ['no further than a stop before the other', [100, 300], 0.2, 0.9, [290, 300]],
  ['no further than the end', [100, 300], 0.7, 0.9, [100, 400]],
])('a finger drags: %s', (_, range, place, distance, expected) => {
  expect(dragThumb({ min: 0, max: 400, increment: 10 }, { range, place }, distance)).toEqual(expected)
})

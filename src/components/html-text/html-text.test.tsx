import { render, screen } from '@testing-library/react'

import { HTMLText, stripLineBreaks } from './html-text'

test('every form of a line break becomes one', () => {
  expect(stripLineBreaks('a<br>b<BR />c<br/ >d</br>')).toBe('a\nb\nc<br/ >d</br>')
})

test('tagged words keep the colour of the text', () => {
  render(<HTMLText text="plain <strong>bold</strong> <u>line</u>" style={{ color: 'rgb(1, 2, 3)' }} />)
  expect(getComputedStyle(screen.getByText('bold')).color).toBe('rgb(1, 2, 3)')
  expect(screen.getByText('line')).toBeTruthy()
})

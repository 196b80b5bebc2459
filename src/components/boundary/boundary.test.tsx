import { render } from '@testing-library/react'

import { Boundary } from './boundary'

const Fragile = ({ word }: { word: string }) => {
  if (word === 'broken') throw new Error(word)
  return word
}
const row = (word: string) => (
  <Boundary of={word}>
    <Fragile word={word} />
  </Boundary>
)

test('what can’t be drawn is left out, and hides nothing that comes into its place', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const { container, rerender } = render(row('broken'))
  expect(container.textContent).toBe('')
  rerender(row('sound'))
  expect(container.textContent).toBe('sound')
  rerender(row('broken'))
  expect(container.textContent).toBe('')
})

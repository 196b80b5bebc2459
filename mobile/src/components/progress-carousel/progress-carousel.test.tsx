import { act, fireEvent, render, screen } from '@testing-library/react'

import { Text } from '../text/text'
import { ProgressCarousel } from './progress-carousel'

const list = (name: string) => Array.from({ length: 10 }, (_, index) => `${name} ${index}`)
const carousel = (items: string[], isShowAllButton: boolean) => (
  <ProgressCarousel
    items={items}
    limit={6}
    fixedWidth={88}
    isShowAllButton={isShowAllButton}
    renderItem={({ item }) => <Text>{item}</Text>}
    translationStrings={{ showAllButtonLabel: 'Show all' }}
  />
)

const bar = () => {
  const element = screen.getByRole('progressbar')
  return `${element.getAttribute('aria-valuenow')} of ${element.getAttribute('aria-valuemax')}`
}

/** The row is 700 wide and 200 of it show. */
function scrollTo(left: number) {
  const row = screen.getByTestId('progress-carousel')
  for (const [name, value] of Object.entries({ scrollWidth: 700, clientWidth: 200, offsetWidth: 200 }))
    Object.defineProperty(row, name, { value, configurable: true })
  row.scrollLeft = left
  act(() => {
    fireEvent.scroll(row)
    jest.advanceTimersByTime(200)
  })
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('follows the row to its end and back, and starts anew with another list', () => {
  const { rerender } = render(carousel(list('Toy'), true))
  expect(bar()).toBe('1 of 7')
  scrollTo(200)
  expect(bar()).toBe('3 of 7')
  scrollTo(480)
  expect(bar()).toBe('7 of 7')
  scrollTo(400)
  expect(bar()).toBe('5 of 7')
  rerender(carousel(list('Toy'), true))
  expect(bar()).toBe('5 of 7')
  rerender(carousel(list('Bed'), true))
  expect(bar()).toBe('1 of 7')
  expect(screen.getByTestId('progress-carousel').scrollLeft).toBe(0)
})

it('ends on the last card although several fit on the screen', () => {
  render(carousel(list('Toy'), false))
  scrollTo(500)
  expect(bar()).toBe('6 of 6')
})

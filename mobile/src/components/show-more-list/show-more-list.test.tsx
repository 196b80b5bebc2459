/*
 * Checks which items are drawn by comparing the container's whole text, so one string covers the
 * items, their order, the footer and the button's words.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { ShowMoreList } from './show-more-list'

const words = { showMore: 'More', showLess: 'Less' }
/**
 * With `chosen` left out no item equals undefined, so nothing counts as chosen. An undefined
 * threshold falls back to the list's default of 1.
 */
const draw = (data: string[], threshold?: number, chosen?: string) =>
  render(
    <ShowMoreList
      data={data}
      renderItem={(item) => <p>{item}</p>}
      showMoreThreshold={threshold}
      isChosen={(item) => item === chosen}
      footerComponent={<p>Footer</p>}
      ListEmptyComponent={() => <p>Nothing</p>}
      translationStrings={words}
    />,
  ).container

test('a long list opens and closes; its footer belongs to the whole list', async () => {
  const list = draw(['a', 'b', 'c'])
  expect(list.textContent).toBe('aMore')
  await userEvent.click(screen.getByText('More'))
  expect(list.textContent).toBe('abcFooterLess')
  await userEvent.click(screen.getByText('Less'))
  expect(list.textContent).toBe('aMore')
})

test('what is chosen is in sight, wherever it stands', async () => {
  // 'c' has index 2, which reaches the threshold of 2, so the list starts open. Closed, it gives
  // one of its two places to 'c' and keeps 'a'.
  const list = draw(['a', 'b', 'c', 'd'], 2, 'c')
  expect(list.textContent).toBe('abcdFooterLess')
  await userEvent.click(screen.getByText('Less'))
  expect(list.textContent).toBe('acMore')
})

test('a short list has no toggle, an empty one its own words', () => {
  // Two items don't exceed a threshold of 2, so the list is already full and the footer shows at
  // once.
  expect(draw(['a', 'b'], 2).textContent).toBe('abFooter')
  expect(draw([]).textContent).toBe('Nothing')
})

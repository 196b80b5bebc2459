import { render, screen } from '@testing-library/react'

import { HighlightText } from './highlight-text'

test.each([
  ['Dry dog food', 'DOG', ' food'],
  ['food for food', 'food', ' for food'],
  ['Dry dog food', '', 'Dry dog food'],
])('%s, searched for %s, goes on after the match with "%s"', (text, query, rest) => {
  const { container } = render(<HighlightText text={text} query={query} />)
  expect(screen.getByTestId('after-query-match').textContent).toBe(rest)
  expect(container.textContent).toBe(text)
})

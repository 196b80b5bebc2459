/*
 * Checks full, empty and partly filled stars.
 */
import { starFills } from './star-fills'

// The last case holds a score of 6 to a row of 3.
test.each([
  [4, 5, [1, 1, 1, 1, 0]],
  [5, 5, [1, 1, 1, 1, 1]],
  [0.25, 2, [0.25, 0]],
  [6, 3, [1, 1, 1]],
])('%d of %d', (rating, most, fills) => {
  expect(starFills(rating, most)).toEqual(fills)
})

/*
 * Checks the next birthday against a given `now`, so the results don't depend on the day of the
 * run.
 */
import { nextBirthday } from './next-birthday'

const born = '2020-02-29T00:00:00.000Z'

// Months count from 0, so 6 is July. 2026 has no 29 February, and the date rolls over to 1 March.
test.each([
  ['today', '2022-07-05T00:00:00.000Z', new Date(2026, 6, 5, 23, 59), new Date(2026, 6, 5), 4, true],
  ['over for this year', '2022-07-05T00:00:00.000Z', new Date(2026, 6, 6), new Date(2027, 6, 5), 5, false],
  ['still to come', '2022-12-31T00:00:00.000Z', new Date(2026, 0, 1), new Date(2026, 11, 31), 4, false],
  ['on a leap day', born, new Date(2026, 1, 28), new Date(2026, 2, 1), 6, false],
])('a birthday that is %s', (_, dateOfBirth, now, date, age, isToday) => {
  expect(nextBirthday(dateOfBirth, now)).toEqual({ date, age, isToday })
})

// The first gives age 0 and the second NaN; neither is above 0.
test('a pet born today and a date that is none have no birthday to tell', () => {
  const now = new Date(2026, 6, 5)
  expect(nextBirthday('2026-07-05T00:00:00.000Z', now)).toBeUndefined()
  expect(nextBirthday('soon', now)).toBeUndefined()
})

import { fieldDate, inputDate, readInputDate, withCentury } from './format-date'

test('a date goes through the browser field by the local calendar', () => {
  const date = new Date(2021, 2, 5, 23, 59)
  expect(fieldDate(date)).toBe('05 / 03 / 2021')
  expect(fieldDate(readInputDate(inputDate(date) ?? ''))).toBe('05 / 03 / 2021')
})

test('a year that is still being typed is no date', () => {
  expect(readInputDate('0020-04-09')).toBeUndefined()
  expect(readInputDate('')).toBeUndefined()
})

test('a year of two digits belongs to this century', () => {
  expect(fieldDate(readInputDate(withCentury('0021-04-09')))).toBe('09 / 04 / 2021')
  expect(withCentury('1998-04-09')).toBe('1998-04-09')
})

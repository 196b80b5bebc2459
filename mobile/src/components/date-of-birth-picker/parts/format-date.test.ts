import { fieldDate, inputDate, readInputDate } from './format-date'

test('a date goes through the browser field by the local calendar', () => {
  const date = new Date(2021, 2, 5, 23, 59)
  expect(fieldDate(date)).toBe('05 / 03 / 2021')
  expect(fieldDate(readInputDate(inputDate(date) ?? ''))).toBe('05 / 03 / 2021')
})

test('a year that is still being typed is no date', () => {
  expect(readInputDate('0020-04-09')).toBeUndefined()
  expect(readInputDate('')).toBeUndefined()
})

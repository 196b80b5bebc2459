import { sanitizeColors } from '../utilities/sanitize-colors'
import { colours } from './colours'
import { getTheme, theme, themes } from './themes'

test('a colour that refers to another takes its value', () => {
  expect(colours.success.base.value).toBe('#00AA28')
  expect(theme.c).toBe(colours)
  const table = { neutral: { snow: { value: '#F9F9F9' } }, page: { base: { value: '{c.neutral.snow}' } } }
  expect(sanitizeColors(table).page.base.value).toBe('#F9F9F9')
  expect(() => sanitizeColors({ page: { base: { value: '{c.no.where}' } } })).toThrow('no.where')
})

test.each([
  ['offer', 'dark', themes.offer.dark],
  ['no-such-brand', 'dark', themes.tovenwick.dark],
  ['generic', '', themes.tovenwick.light],
  ['constructor', 'light', themes.tovenwick.light],
  [undefined, undefined, themes.tovenwick.light],
])('the theme %s in mode %s', (key, mode, expected) => expect(getTheme(key, mode)).toBe(expected))

import { summariseOptions } from './summarise-options'

const option = (value: string, name = value) => ({ value, name, count: 1, selected: true })

test('names fill a line; those that no longer fit are counted', () => {
  const long = ['a', 'b'].map((letter) => option(letter, letter.repeat(40)))
  const options = [...long, option('c', 'Short'), option('Wet food')]
  expect(summariseOptions(['a', 'b', 'c'], options)).toBe(`${'a'.repeat(40)}, Short + 1 more`)
  expect(summariseOptions(['Wet+food', 'c'], options)).toBe('Wet food, Short')
  expect(summariseOptions([], options)).toBe('')
})

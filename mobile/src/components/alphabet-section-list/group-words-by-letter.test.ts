import { groupWordsByLetter } from './group-words-by-letter'

test('words are grouped by their first character, numbers last', () => {
  const groups = groupWordsByLetter(['bark', '4paws', 'Acorn', 'Bramble', 'Acorn', 'Apple'])
  expect(groups.map(({ letter, data }) => [letter, data.map(({ name }) => name)])).toEqual([
    ['A', ['Acorn', 'Apple']],
    ['b', ['bark']],
    ['B', ['Bramble']],
    ['#', ['4paws']],
  ])
  expect(groupWordsByLetter([])).toEqual([])
})

import { parseMarkdown, parseRuns } from './parse-markdown'

it('reads the blocks of a text', () => {
  const text =
    '# Care\nBrush **daily**\nand gently.\n\n> Ask a\n> vet\n- One\n2. Two\n```\n# code\n```\n| A | B |\n|---|---|\n| 1 | 2 |'
  expect(parseMarkdown(text)).toEqual([
    { type: 'heading', level: 1, runs: [{ text: 'Care' }] },
    {
      type: 'paragraph',
      runs: [{ text: 'Brush ' }, { text: 'daily', mark: 'strong' }, { text: ' and gently.' }],
    },
    { type: 'quote', runs: [{ text: 'Ask a vet' }] },
    { type: 'item', label: '•', runs: [{ text: 'One' }] },
    { type: 'item', label: '2.', runs: [{ text: 'Two' }] },
    { type: 'code', text: '# code' },
    { type: 'row', isHeader: true, cells: [[{ text: 'A' }], [{ text: 'B' }]] },
    { type: 'row', isHeader: false, cells: [[{ text: '1' }], [{ text: '2' }]] },
  ])
})

it.each([
  ['2 * 3 * 4 and snake_case_name', [{ text: '2 * 3 * 4 and snake_case_name' }]],
  ['*soft* `a*b*`', [{ text: 'soft', mark: 'em' }, { text: ' ' }, { text: 'a*b*', mark: 'code' }]],
  ['[Help](/help)', [{ text: 'Help', mark: 'link', href: '/help' }]],
])('marks words in %s', (text, runs) => expect(parseRuns(text)).toEqual(runs))

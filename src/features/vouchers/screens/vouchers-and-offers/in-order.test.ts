import { inOrder } from './in-order'

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 3, 15) }))
afterEach(() => jest.useRealTimers())

test('what expires soon comes first; what is over or tells no date comes last, as the server has it', () => {
  const texts = [
    'Valid until Friday',
    'Valid until 2 January 2028',
    undefined,
    'Expired on 30 March 2027',
    'Ends 1st Sept 2027',
    'From 1 June 2026 to 15 April 2027',
    'Valid until 25 July 2027',
  ]
  const items = texts.map((validity) => ({ validity }))
  const shown = (sortBy: 'newest' | 'expiring') => inOrder(items, sortBy).map(({ validity }) => validity)
  expect(shown('newest')).toEqual(texts)
  expect(shown('expiring')).toEqual([5, 6, 4, 1, 0, 2, 3].map((index) => texts[index]))
})

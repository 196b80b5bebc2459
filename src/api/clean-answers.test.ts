/** @jest-environment node */
import { withoutBlanks } from './clean-answers'

test('blank fields are absent, and empty entries of a list are gone', () => {
  const tile = { title: 'Offers', image: null, sortIndex: 0, text: '', links: [null, {}, { href: null }] }
  expect(withoutBlanks({ heading: null, call: { title: null }, tiles: [null, {}, tile] })).toEqual({
    call: {},
    tiles: [{ title: 'Offers', sortIndex: 0, text: '', links: [] }],
  })
})

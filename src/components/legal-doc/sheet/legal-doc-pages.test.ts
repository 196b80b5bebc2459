import { addressOf, isOutside } from './legal-doc-pages'

jest.mock('@/platform/config', () => ({
  config: {
    WEB_BASE_URL: 'https://www.shop.example/',
    MSAL_AUTHORITY_URL: 'https://login.example/tenant/policy',
  },
}))

const terms = addressOf({ docType: 'Terms and Conditions', pageAnchor: 'offers' })

test('a document has its own address', () => {
  expect(terms).toBe('https://www.shop.example/terms-and-conditions?fromApp=true#offers')
  expect(addressOf({ docType: 'Privacy Policy', pageAnchor: '' })).toBe(
    'https://www.shop.example/privacy-policy?fromApp=true',
  )
})

test.each([
  ['https://www.shop.example/terms-and-conditions#other', false],
  ['https://www.shop.example/help', true],
  ['https://login.example/any/page', false],
  ['https://www.shop.example/.auth/login', false],
  ['https://elsewhere.example/.auth/login', true],
  ['https://elsewhere.example/?from=https://login.example/&x=.auth', true],
  ['https://login.example.elsewhere.example/', true],
  ['mailto:help@shop.example', true],
  ['about:blank', false],
])('%s: outside %s', (address, outside) => expect(isOutside(address, terms)).toBe(outside))

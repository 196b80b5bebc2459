/*
 * Pins the price texts, from a single amount or range up to promotion and unit price.
 * useProductPrices calls no React hook, so it runs here without a component.
 */
import { getPriceValue } from './get-price-value'
import { useProductPrices } from './use-product-prices'

test.each([
  [{ min: 10, max: 12.5 }, '£10.00 - £12.50'],
  [{ min: 5, max: 5, base: 6 }, '£5.00'],
  [{ min: 0, max: 12, base: 9 }, '£9.00'],
  [{ base: 1234.5 }, '£1,234.50'],
  [{ base: null }, null],
])('shows %j as %s', (price, text) => {
  expect(getPriceValue('en-GB', price)).toBe(text)
})

test('shows a promotional price beside the regular one, and the price of a unit', () => {
  expect(
    useProductPrices({ prices: { base: 10, promotionBase: 8 }, pricesPerUom: { base: 2.5, uom: 'kg' } }),
  ).toEqual({
    priceText: '£8.00',
    originalPriceText: '£10.00',
    pricePerUomText: '(£2.50/kg)',
    isRange: false,
  })
  // A promotion of 0 counts as none, so the regular price stands alone, and an empty unit drops
  // the unit price.
  expect(
    useProductPrices({ prices: { base: 10, promotionBase: 0 }, pricesPerUom: { base: 2, uom: '' } }),
  ).toMatchObject({ priceText: '£10.00', originalPriceText: null, pricePerUomText: null })
})

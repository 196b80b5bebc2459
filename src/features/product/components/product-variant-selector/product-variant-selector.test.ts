/*
 * Checks the order of the variant choices and which of them are disabled. Both functions are
 * plain, so no component is rendered.
 */
import type { BaseProduct, ProductVariant } from '@/api/contract/product'

import { disableRadioCard, productVariantOptions } from './use-product-variant-selector'

/**
 * A variant that can be bought; more overrides single fields, so a case names just what sets it
 * apart.
 */
const variant = (id: string, more: object = {}) =>
  ({ id, price: { base: 5 }, prices: [{ price: { base: 5 } }], isInStock: true, ...more }) as ProductVariant

/**
 * Makes one group with a choice for each variant, in the order given, and returns its joined and
 * sorted choices.
 */
const optionsOf = (...products: ProductVariant[]) =>
  productVariantOptions({
    itemSelectors: [
      { key: 'Size', selectorValues: products.map(({ id }) => ({ productId: id, label: id })) },
    ],
    products,
  } as BaseProduct)[0]?.selectorValues ?? []

// The variant without a displayOrder counts as 0, so the places 3, 0, 1 sort to a, b, c.
test('orders the choices, one without a place first', () => {
  const options = optionsOf(
    variant('c', { displayOrder: 3 }),
    variant('a'),
    variant('b', { displayOrder: 1 }),
  )
  expect(options.map(({ label }) => label)).toEqual(['a', 'b', 'c'])
})

// A base of null disables the card, but a base that is absent does not.
test.each([
  ['can be bought', {}, false],
  ['has no base at all', { price: {} }, false],
  ['has no price', { price: { base: null } }, true],
  ['has no one-time price', { prices: [{ price: { base: null } }] }, true],
  ['comes on repeat only', { subscriptionOptions: { availability: 'SubscriptionOnly' } }, true],
  ['is out of stock', { isInStock: false }, true],
])('a variant that %s', (_, more, disabled) => {
  expect(optionsOf(variant('x', more)).map(disableRadioCard)).toEqual([disabled])
})

test('a choice without a variant is disabled', () => {
  expect(disableRadioCard({ productId: null, label: 'Dog' })).toBe(true)
})
